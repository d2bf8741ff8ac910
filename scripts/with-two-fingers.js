const { withMainActivity } = require('expo/config-plugins');
const addLine = require('./add-line');

/**
 * Ignores touches that Android's scroll views can't handle. Otherwise the app sometimes crashes when one of two fingers is
 * lifted from a page. React Native 0.87 prevents this itself (facebook/react-native#56926).
 */
module.exports = config =>
  withMainActivity(config, mod =>
    addLine(
      mod,
      'class MainActivity : ReactActivity() {',
      'override fun dispatchTouchEvent(event: android.view.MotionEvent) = try { super.dispatchTouchEvent(event) } catch (error: IllegalArgumentException) { true }',
    ),
  );
