const { withSettingsGradle } = require('expo/config-plugins');

const cut = `
// Instabug adds two repositories to all packages: Gradle no longer knows the first, and the second lets nobody in.
def instabug = new File(rootDir, '../node_modules/instabug-reactnative/android/build.gradle')
instabug.text = instabug.text.replaceFirst(/rootProject\\.allprojects [\\s\\S]*/, '')
`;

/** Lets Android be built with Instabug, which needs no more than the repositories that all packages have. */
module.exports = (config) =>
  withSettingsGradle(config, (result) => {
    const { contents } = result.modResults;
    if (!contents.includes(cut)) result.modResults.contents = contents + cut;
    return result;
  });
