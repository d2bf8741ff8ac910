const { withMainActivity } = require('expo/config-plugins');

/** Sets the name of the root component that the Android app starts. */
module.exports = config =>
  withMainActivity(config, mod => {
    mod.modResults.contents = mod.modResults.contents.replace('= "main"', '= "ZorbinMobile"');
    return mod;
  });
