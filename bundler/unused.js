/**
 * Stands for modules of packages that nothing in the app runs, but that would come along in a browser. Whoever begins
 * to use one of these takes its line out of metro.config.js.
 */
module.exports = {};
