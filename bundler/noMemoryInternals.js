/** While developing, the client also counts what it keeps in memory. Nobody reads it. */
module.exports = { registerGlobalCache: () => {} };
