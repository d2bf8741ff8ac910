const { withMainActivity } = require('expo/config-plugins');
const addLine = require('./add-line');

/**
 * Keeps camera and album working after Android has replaced the app's window, for example because the user changed the
 * display size. Expo closes the old window too late, and then they fail until the app restarts (expo/expo#50386).
 */
module.exports = config =>
  withMainActivity(config, mod =>
    addLine(
      mod,
      'class MainActivity : ReactActivity() {',
      'override fun onDestroy() { super.onDestroy(); reactDelegate?.onHostDestroy() }',
    ),
  );
