const { AndroidConfig, withAndroidStyles, withMainApplication } = require('expo/config-plugins');
const addLine = require('./add-line');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';

/** Keeps the app light while the phone is in dark mode, also on phones that darken the colours of apps by themselves. */
module.exports = config =>
  withMainApplication(
    withAndroidStyles(config, mod => {
      mod.modResults = assignStylesValue(mod.modResults, {
        add: true,
        parent: getAppThemeGroup(),
        name: 'android:forceDarkAllowed',
        value: 'false',
        targetApi: '29',
      });
      return mod;
    }),
    // Before the first window is created, which would otherwise have a dark background.
    mod => addLine(mod, 'super.onCreate()', `${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_NO)`),
  );
