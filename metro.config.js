const { getDefaultConfig } = require('expo/metro-config');
const { extra } = require('./app.config.js');

const config = getDefaultConfig(__dirname);

// The build values are written into a module: another backend needs another copy of it.
config.cacheVersion = JSON.stringify(extra);

config.resolver.assetExts.push('woff2');

// Tree shaking needs modules to stay modules until the whole graph is known.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: false },
});

module.exports = config;
