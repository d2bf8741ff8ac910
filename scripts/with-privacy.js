const { withAndroidManifest, withMainActivity } = require('expo/config-plugins');
const addLine = require('./add-line');

/** Blocks plain http, also on Android 7 and 8, and hides the app's preview in the list of recent apps. */
module.exports = config =>
  withMainActivity(
    withAndroidManifest(config, mod => {
      mod.modResults.manifest.application[0].$['android:usesCleartextTraffic'] = 'false';
      return mod;
    }),
    mod =>
      addLine(
        mod,
        'super.onCreate(null)',
        'if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)',
      ),
  );
