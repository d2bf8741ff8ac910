const { withMainApplication } = require('expo/config-plugins');
const withJavaClass = require('./with-java-class');

/** Android itself sends nothing twice that books or pays. `src/utils/send-once.ts` does the same for people. */
module.exports = config =>
  withMainApplication(withJavaClass(config, 'SendOnceClients'), mod => {
    const start = 'loadReactNative(this)';
    if (mod.modResults.contents.includes('SendOnceClients')) return mod;
    if (!mod.modResults.contents.includes(start)) throw new Error('The application begins otherwise');
    mod.modResults.contents = mod.modResults.contents.replace(
      start,
      `SendOnceClients.install()\n    ${start}`,
    );
    return mod;
  });
