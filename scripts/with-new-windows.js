const { withMainActivity } = require('expo/config-plugins');

const CODE = `  override fun onDestroy() {
    super.onDestroy()
    // Expo does this too late if a new window opens at once.
    reactDelegate?.onHostDestroy()
  }

`;

/**
 * Keeps camera and album working after Android has replaced the app's window, for example because the user changed the font
 * size. Without it they fail until the app restarts (expo/expo#50386).
 */
module.exports = config =>
  withMainActivity(config, mod => {
    const start = 'class MainActivity : ReactActivity() {\n';
    if (mod.modResults.contents.includes(CODE)) return mod;
    if (!mod.modResults.contents.includes(start) || mod.modResults.contents.includes('fun onDestroy'))
      throw new Error('MainActivity has changed: no place for onDestroy');
    mod.modResults.contents = mod.modResults.contents.replace(start, start + CODE);
    return mod;
  });
