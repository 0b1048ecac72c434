const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppBuildGradle, withDangerousMod, withPlugins } = require('expo/config-plugins');

const PLACE = 'react {\n';

/** Scripts that Xcode runs read it before they look for a Node. */
const withXcode = (config) =>
  withDangerousMod(config, [
    'ios',
    (result) => {
      const { platformProjectRoot } = result.modRequest;
      writeFileSync(join(platformProjectRoot, '.xcode.env'), `export NODE_BINARY="${process.execPath}"\n`);
      return result;
    },
  ]);

const withGradle = (config) =>
  withAppBuildGradle(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes(`${PLACE}    nodeExecutableAndArgs`)) return result;
    if (!contents.includes(PLACE)) throw new Error(`Android's build.gradle no longer has ${PLACE}`);
    const line = `    nodeExecutableAndArgs = [${JSON.stringify(process.execPath)}]\n`;
    result.modResults.contents = contents.replace(PLACE, () => PLACE + line);
    return result;
  });

/**
 * Lets Xcode and Android Studio pack the app with the Node that has written the native projects: the one that they find
 * by themselves may be too old.
 */
module.exports = (config) => withPlugins(config, [withXcode, withGradle]);
