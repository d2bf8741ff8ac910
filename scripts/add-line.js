/**
 * Adds a line to a generated file, below the line that contains `above`. Fails if a new version of Expo generates another
 * file.
 */
module.exports = (mod, above, line) => {
  const { contents, path } = mod.modResults;
  if (contents.includes(line)) return mod;
  if (!contents.includes(above)) throw new Error(`${path} has changed: "${above}" not found`);
  mod.modResults.contents = contents.replace(above, `${above}\n    ${line}`);
  return mod;
};
