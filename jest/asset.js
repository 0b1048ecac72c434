/** Files that a bundler answers with their address. */
module.exports = '/asset';
