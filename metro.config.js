const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { extra } = require('./app.config.js');

const config = getDefaultConfig(__dirname);

// The build values are written into a module: another backend needs another copy of it.
config.cacheVersion = JSON.stringify(extra);

config.resolver.assetExts.push('woff2');

/** Modules of packages that drag along more than the app runs, and what stands in for them. */
const slimmer = {
  'react-native-gesture-handler': { reanimatedWrapper: path.join(__dirname, 'bundler/gestureReanimated.js') },
};

config.resolver.resolveRequest = (context, request, platform) => {
  const [, owner = ''] =
    context.originModulePath.match(/.*node_modules[\\/]((?:@[^\\/]+[\\/])?[^\\/]+)/) ?? [];
  const filePath = slimmer[owner]?.[path.basename(request)];
  return filePath ? { type: 'sourceFile', filePath } : context.resolveRequest(context, request, platform);
};

// Tree shaking needs modules to stay modules until the whole graph is known.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: false },
});

module.exports = config;
