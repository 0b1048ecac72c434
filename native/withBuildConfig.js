const { withProjectBuildGradle } = require('expo/config-plugins');

/**
 * Lets Android be built with a package that names values for its code without switching on what writes them: Android's
 * Gradle plugin stops there, and React Native's does it only for packages that apply it.
 */
module.exports = (config, name) =>
  withProjectBuildGradle(config, (result) => {
    const { contents } = result.modResults;
    const lines = `
project(':${name}') { library ->
  library.plugins.withId('com.android.library') { library.android.buildFeatures.buildConfig = true }
}
`;
    if (!contents.includes(lines)) result.modResults.contents = contents + lines;
    return result;
  });
