const { withAndroidManifest, withMainActivity } = require('expo/config-plugins');

/** Blocks plain http, also on Android 7 and 8, and hides the app's preview in the list of recent apps. */
module.exports = config =>
  withMainActivity(
    withAndroidManifest(config, mod => {
      mod.modResults.manifest.application[0].$['android:usesCleartextTraffic'] = 'false';
      return mod;
    }),
    mod => {
      const created = 'super.onCreate(null)';
      if (mod.modResults.contents.includes('setRecentsScreenshotEnabled')) return mod;
      if (!mod.modResults.contents.includes(created))
        throw new Error('MainActivity has changed: onCreate not found');
      mod.modResults.contents = mod.modResults.contents.replace(
        created,
        `${created}\n    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)`,
      );
      return mod;
    },
  );
