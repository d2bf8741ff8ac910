const { withAppBuildGradle } = require('expo/config-plugins');
const addLine = require('./add-line');

/**
 * Bundles the app's code in every build. Gradle would reuse the last bundle if only settings or pictures have changed, and
 * the app might book in the wrong environment (expo/expo#49630).
 */
module.exports = config =>
  withAppBuildGradle(config, mod =>
    addLine(
      mod,
      'apply plugin: "com.facebook.react"',
      'tasks.matching { it.name.startsWith("createBundle") }.configureEach { outputs.upToDateWhen { false } }',
    ),
  );
