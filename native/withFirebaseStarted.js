const { writeFileSync } = require('node:fs');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');

const END = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
const start = '    FirebaseApp.configure()\n';

/**
 * Starts Firebase on iPhones. Its own plugin would do it where React Native is started; since Expo has moved that into the
 * scene's delegate, it writes no more than the import.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'ios',
    (result) => {
      const { path, contents } = IOSConfig.Paths.getAppDelegate(result.modRequest.projectRoot);
      if (contents.includes(start)) return result;
      if (!contents.includes(END)) throw new Error(`The iPhone app's delegate no longer has ${END}`);
      writeFileSync(path, contents.replace(END, start + END));
      return result;
    },
  ]);
