const { onPhones } = require('./native/services');

const notLinked = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(onPhones.unused.map((name) => [name, notLinked])) };
