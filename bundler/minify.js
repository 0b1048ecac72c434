const minify = require('metro-minify-terser');

const letters = 'etnrisoaclupdhmfgybvwkxzjqSTAEPCDRIOMNLFBUVHGWKYXQZJ$_';

const nameOf = (index) =>
  (index < letters.length ? '' : nameOf(Math.floor(index / letters.length) - 1)) +
  letters[index % letters.length];

/**
 * Metro's own minifier, but names are given out in one order. By default each module has the order that suits it
 * best, and the script as a whole packs worse by a fortieth.
 */
module.exports = ({ config, reserved: _, ...options }) =>
  minify({
    ...options,
    config: { ...config, mangle: { ...config.mangle, nth_identifier: { get: nameOf } } },
  });
