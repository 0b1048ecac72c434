const { withPodfileProperties } = require('expo/config-plugins');

/** Firebase's pods are written in Swift, and link as frameworks only. */
module.exports = (config) =>
  withPodfileProperties(config, (result) => {
    result.modResults['ios.useFrameworks'] = 'static';
    return result;
  });
