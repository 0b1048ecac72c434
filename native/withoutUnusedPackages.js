const {
  withEntitlementsPlist,
  withInfoPlist,
  withPlugins,
  withPodfile,
  withSettingsGradle,
} = require('expo/config-plugins');
const { unused } = require('./services').onPhones;

const list = `[${unused.map((name) => `'${name}'`).join(', ')}]`;

/** Puts a line in the place of the one that finds Expo's modules, as the template or an earlier run has written it. */
const withLine = (withFile, found, line) => (config) =>
  withFile(config, ({ modResults, ...rest }) => {
    if (!found.test(modResults.contents)) throw new Error(`The native project no longer has ${found}`);
    const contents = modResults.contents.replace(found, () => line);
    return { ...rest, modResults: { ...modResults, contents } };
  });

const withGradle = withLine(
  withSettingsGradle,
  /^(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/m,
  `expoAutolinking.exclude = ${list}\nexpoAutolinking.useExpoModules()`,
);

const withPods = withLine(
  withPodfile,
  /use_expo_modules!(\(exclude: .*\))?/,
  `use_expo_modules!(exclude: ${list})`,
);

/** Expo asks for the right to sign in with Apple as soon as the package is installed; not every account has it. */
const withoutAppleSignIn = (config) => {
  const withoutRight = withEntitlementsPlist(config, (result) => {
    delete result.modResults['com.apple.developer.applesignin'];
    return result;
  });
  return withInfoPlist(withoutRight, (result) => {
    delete result.modResults.CFBundleAllowMixedLocalizations;
    return result;
  });
};

/**
 * Leaves packages out of the native projects that are installed but have no key. Expo finds its modules by itself;
 * react-native.config.js does the same for the others.
 */
module.exports = (config) =>
  withPlugins(config, [
    withGradle,
    withPods,
    ...(unused.includes('expo-apple-authentication') ? [withoutAppleSignIn] : []),
  ]);
