const { appendFileSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withXcodeProject } = require('expo/config-plugins');

/**
 * Ends the iPhone app's bridging header with a line break. Otherwise AppsFlyer's import, the next to be written there,
 * lands in the comment with which Branch's ends: of two plugins the later one writes first.
 */
module.exports = (config) =>
  withXcodeProject(config, (result) => {
    const { platformProjectRoot, projectName } = result.modRequest;
    const header = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
    if (!readFileSync(header, 'utf8').endsWith('\n')) appendFileSync(header, '\n');
    return result;
  });
