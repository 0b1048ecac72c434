const minify = require('metro-minify-terser');

/** The letters that scripts are full of anyway come first. */
const letters = 'etnrisaocldufpmhvgbyCwxSkTIPELRMDNAFOjBVHWUKzqGYXQJZ$_';

const nameAt = (number) =>
  (number < letters.length ? '' : nameAt(Math.floor(number / letters.length) - 1)) +
  letters[number % letters.length];

/**
 * Shortens local names alike in all modules, so that they pack well; Terser by itself would choose other letters in
 * each. Nothing is reserved: what Metro asks for are names of its parameters, which are local as well.
 */
module.exports = ({ config, ...module }) =>
  minify({
    ...module,
    reserved: [],
    config: { ...config, mangle: { ...config.mangle, nth_identifier: { get: nameAt } } },
  });
