const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withPlugins, withXcodeProject } = require('expo/config-plugins');

const file = 'branch.json';

/** Branch would ask its server before the app could say what it may know of people. */
const settings = JSON.stringify({ deferInitForPluginRuntime: true });

const write = (folder) => {
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, file), settings);
};

const withAsset = (config) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      write(join(result.modRequest.platformProjectRoot, 'app/src/main/assets'));
      return result;
    },
  ]);

const withResource = (config) =>
  withXcodeProject(config, (result) => {
    const { platformProjectRoot, projectName } = result.modRequest;
    write(join(platformProjectRoot, projectName));
    result.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/${file}`,
      groupName: projectName,
      isBuildFile: true,
      project: result.modResults,
    });
    return result;
  });

/** Makes Branch wait until the app's script subscribes to links. */
module.exports = (config) => withPlugins(config, [withAsset, withResource]);
