const { withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/** Nothing travels without https, also on Android 7 and 8, and the list of recent apps shows no picture of the app. */
module.exports = config =>
  withMainActivity(
    withAndroidManifest(config, mod => {
      mod.modResults.manifest.application[0].$['android:usesCleartextTraffic'] = 'false';
      return mod;
    }),
    mod => {
      const created = 'super.onCreate(null)';
      if (mod.modResults.contents.includes('setRecentsScreenshotEnabled')) return mod;
      if (!mod.modResults.contents.includes(created)) throw new Error('The activity begins otherwise');
      mod.modResults.contents = mod.modResults.contents.replace(
        created,
        `${created}\n    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)`,
      );
      return mod;
    },
  );
