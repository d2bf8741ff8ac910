const { withMainActivity } = require('expo/config-plugins');

/** The native part starts the app by the name of its root component. */
module.exports = config =>
  withMainActivity(config, mod => {
    mod.modResults.contents = mod.modResults.contents.replace('= "main"', '= "ZorbinMobile"');
    return mod;
  });
