const { loadProjectEnv } = require('@expo/env');

// Gradle and Xcode ask for this by themselves, without the .env files that Expo reads.
loadProjectEnv(__dirname, { silent: true });

const { onPhones } = require('./native/services');

const notLinked = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(onPhones.unused.map((name) => [name, notLinked])) };
