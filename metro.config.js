const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { extra } = require('./app.config.js');
const { inBrowsers, onPhones } = require('./native/services');

// Sentry finds the source of a report by an id that it writes into each script.
const config = onPhones.connected.includes('sentry')
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

// The build values are written into modules: another backend needs other copies of them. Their copies also name the
// minifier by its path, which is gone with another working copy.
config.cacheVersion = JSON.stringify([extra, process.env.EXPO_PUBLIC_USE_RN_FETCH, __dirname]);

config.resolver.assetExts.push('woff2');

// RxJS for today's browsers: the other form carries what replaces classes in old ones.
config.resolver.unstable_conditionsByPlatform.web.push('es2015');

const unused = path.join(__dirname, 'bundler/unused.js');
const screens = path.join(__dirname, 'bundler/screens.js');

/** By package: what it asks for that would drag along more than the app runs in a browser, and what it gets. */
const slimmer = {
  '@apollo/client': {
    'graphql-tag': unused,
    'getMemoryInternals.js': path.join(__dirname, 'bundler/noMemoryInternals.js'),
  },
  '@react-navigation/bottom-tabs': { 'BottomTabItem.js': unused, 'react-native-screens': screens },
  '@react-navigation/elements': { 'Header.js': unused },
  '@react-navigation/stack': {
    InteractionManager: unused,
    color: path.join(__dirname, 'bundler/color.js'),
    'Header.js': unused,
    'react-native-screens': screens,
  },
  '@shopify/flash-list': { MasonryLayoutManager: unused },
  // It wants one small thing of Expo, which would bring React's renderer into the first part of the app's script.
  'expo-localization': { expo: require.resolve('expo-modules-core') },
  'react-native-web': {
    AnimatedFlatList: unused,
    AnimatedImage: unused,
    AnimatedSectionList: unused,
    'normalize-colors': require.resolve('@react-native/normalize-colors'),
  },
  rxjs: { tslib: unused },
};

/** Its compiled form hides from the bundler what it uses; its source doesn't. */
const flashList = path.join(__dirname, 'node_modules/@shopify/flash-list/src/index.ts');

/** Sentry's recorder of pages, which phones can't use. */
const recorder = /^@sentry(-internal)?\/replay/;

const isPartOf = (request) => (name) => request === name || request.startsWith(`${name}/`);

config.resolver.resolveRequest = (context, request, platform) => {
  const { unused: unusedPackages } = platform === 'web' ? inBrowsers : onPhones;
  if (recorder.test(request) || unusedPackages.some(isPartOf(request)))
    return { type: 'sourceFile', filePath: unused };
  if (platform === 'web') {
    if (request === '@shopify/flash-list') return { type: 'sourceFile', filePath: flashList };
    const [, owner = ''] =
      context.originModulePath.match(/.*node_modules[\\/]((?:@[^\\/]+[\\/])?[^\\/]+)/) ?? [];
    const filePath = slimmer[owner]?.[path.basename(request)];
    if (filePath) return { type: 'sourceFile', filePath };
  }
  return context.resolveRequest(context, request, platform);
};

config.transformer.minifierPath = path.join(__dirname, 'bundler/minifier.js');

// Tree shaking needs modules to stay modules until the whole graph is known. They run when they are first used.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
