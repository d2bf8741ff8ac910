const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** React Native applies these to the open screens. `density` isn't one of them: texts would keep their old size. */
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'navigation', 'touchscreen', 'colorMode', 'mcc', 'mnc'];

/** Keeps the open screens when, for example, the font size changes. Otherwise Android would open the app at home again. */
module.exports = config =>
  withAndroidManifest(config, mod => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = [...activity['android:configChanges'].split('|'), ...CHANGES];
    activity['android:configChanges'] = [...new Set(changes)].join('|');
    return mod;
  });
