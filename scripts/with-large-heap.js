const { withAndroidManifest } = require('expo/config-plugins');

/** Gives the app more memory. An upload needs twice its size, so long videos would end the app (expo/expo#43358). */
module.exports = config =>
  withAndroidManifest(config, mod => {
    mod.modResults.manifest.application[0].$['android:largeHeap'] = 'true';
    return mod;
  });
