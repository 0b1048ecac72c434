const animationsResolver = require('react-native-reanimated/jest/resolver');

const adapters = /[\\/]src[\\/]platform[\\/]/;

/**
 * No device is attached to a test: adapters under src/platform resolve to their browser form. A test of the phone's
 * own file names it with its ending.
 */
module.exports = (request, options) => {
  const resolved = animationsResolver(request, options);
  if (!adapters.test(resolved) || /\.web\.tsx?$/.test(resolved) || /\.tsx?$/.test(request)) return resolved;
  const browserForm = resolved.replace(/\.(tsx?)$/, '.web.$1');
  const fs = require('node:fs');
  return fs.existsSync(browserForm) ? browserForm : resolved;
};
