const { withMainApplication } = require('expo/config-plugins');
const withJavaClass = require('./with-java-class');

/** Prevents Android from repeating bookings and payments. `src/utils/send-once.ts` prevents the user from doing so. */
module.exports = config =>
  withMainApplication(withJavaClass(config, 'SendOnceClients'), mod => {
    const start = 'loadReactNative(this)';
    if (mod.modResults.contents.includes('SendOnceClients')) return mod;
    if (!mod.modResults.contents.includes(start))
      throw new Error('MainApplication has changed: loadReactNative not found');
    mod.modResults.contents = mod.modResults.contents.replace(
      start,
      `SendOnceClients.install()\n    ${start}`,
    );
    return mod;
  });
