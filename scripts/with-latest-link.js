const { withMainActivity } = require('expo/config-plugins');

/** Android restarts an app that it ended in the background with its first link, which the user has already opened. */
const FORGET_OLD_LINK = `val isFromRecentApps = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) intent.data = null
    `;

/** React Native reads the first link late. Until then it ignores new ones. */
const KEEP_NEW_LINK = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Opens each link that the user taps, but only once. */
module.exports = config =>
  withMainActivity(config, mod => {
    const start = 'class MainActivity : ReactActivity() {\n';
    const created = 'super.onCreate(null)';
    const { contents } = mod.modResults;
    if (contents.includes(KEEP_NEW_LINK)) return mod;
    if (!contents.includes(start) || !contents.includes(created))
      throw new Error('MainActivity has changed: no place for links');
    mod.modResults.contents = contents
      .replace('import android.os.Build\n', 'import android.content.Intent\n$&')
      .replace(start, start + KEEP_NEW_LINK)
      .replace(created, FORGET_OLD_LINK + created);
    return mod;
  });
