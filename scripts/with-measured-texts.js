const { withMainActivity } = require('expo/config-plugins');
const addLine = require('./add-line');

/**
 * Ignores the phone's setting for bold text. React Native measures texts without it, so Android would cut off their last
 * letters and digits.
 */
module.exports = config =>
  withMainActivity(config, mod =>
    addLine(
      mod,
      'class MainActivity : ReactActivity() {',
      'override fun getResources() = super.getResources().apply { if (Build.VERSION.SDK_INT >= 31) configuration.fontWeightAdjustment = 0 }',
    ),
  );
