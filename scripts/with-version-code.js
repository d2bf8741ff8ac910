/** Android installs no package over one with a higher number, so the number grows with the version: 1.2.3 is 10203. */
module.exports = config => {
  const [major, minor, patch] = config.version.split('.').map(Number);
  config.android.versionCode = major * 10_000 + minor * 100 + patch;
  return config;
};
