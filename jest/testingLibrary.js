const library = require('../node_modules/@testing-library/react-native');

// Whatever a test waits for can take seconds on a busy machine.
library.configure({ asyncUtilTimeout: 10_000 });

module.exports = library;
