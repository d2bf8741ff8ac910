const { withMainApplication } = require('expo/config-plugins');
const addLine = require('./add-line');
const withJavaClass = require('./with-java-class');

/** Prevents Android from repeating bookings and payments. `src/utils/send-once.ts` prevents the user from doing so. */
module.exports = config =>
  withMainApplication(withJavaClass(config, 'SendOnceClients'), mod =>
    addLine(mod, 'super.onCreate()', 'SendOnceClients.install()'),
  );
