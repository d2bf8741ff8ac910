/** Derives Android's version code from the version: 1.2.3 becomes 10203. Updates need a higher code. */
module.exports = config => {
  const [major, minor, patch] = config.version.split('.').map(Number);
  config.android.versionCode = major * 10_000 + minor * 100 + patch;
  return config;
};
