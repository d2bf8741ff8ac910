const { withMainActivity } = require('expo/config-plugins');
const addLine = require('./add-line');

const INTENT = 'android.content.Intent';

/** Opens each link that the user taps, but only once. */
module.exports = config =>
  withMainActivity(config, mod => {
    // Android restarts an app that it ended in the background with its first link, which the user has already opened.
    addLine(
      mod,
      'override fun onCreate(savedInstanceState: Bundle?) {',
      `if (savedInstanceState != null || intent.flags and ${INTENT}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) intent.data = null`,
    );
    // React Native reads the first link late. Until then it ignores new ones.
    return addLine(
      mod,
      'class MainActivity : ReactActivity() {',
      `override fun onNewIntent(intent: ${INTENT}) { setIntent(intent); super.onNewIntent(intent) }`,
    );
  });
