// Days and times are told as in the app's own country; a mistaken midnight shows here.
process.env.TZ = 'America/New_York';

const ignored = {
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};
const moduleNameMapper = { '^@/(.*)$': '<rootDir>/src/$1' };

/** Component tests run on React Native's own renderer; device adapters answer with their browser forms. */
const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  resolver: '<rootDir>/jest/resolver.js',
  setupFiles: ['<rootDir>/jest/setup.js'],
  moduleNameMapper: {
    ...moduleNameMapper,
    '\\.woff2$': '<rootDir>/jest/asset.js',
    '^@gorhom/bottom-sheet$': '<rootDir>/jest/bottomSheet.js',
    '^@testing-library/react-native$': '<rootDir>/jest/testingLibrary.js',
    '/(installUIRuntimeBindings|useEnsureGestureHandlerRootView)$': '<rootDir>/jest/gestures.js',
    '/checkSerializable\\.js$': '<rootDir>/jest/checkSerializable.js',
  },
  ...ignored,
  testPathIgnorePatterns: [...ignored.testPathIgnorePatterns, '<rootDir>/backend/', '<rootDir>/native/'],
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@gorhom|@shopify|@reduxjs|react-redux|immer|react-intl|@formatjs|intl-messageformat|@preeternal|@apollo|@react-native-assets|ably|until-async))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
};

/** What only browsers have runs on their own renderer: files `X.test.web.tsx`. */
const browser = {
  displayName: 'browser',
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/jest/browser.js'],
  moduleNameMapper: app.moduleNameMapper,
  ...ignored,
  testMatch: ['**/*.test.web.tsx'],
  transformIgnorePatterns: app.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(lexical|@lexical|@preact|'),
  ),
};

/** The local backend runs in Node, without anything of React Native. */
const backend = {
  displayName: 'backend',
  testEnvironment: 'node',
  roots: ['<rootDir>/backend'],
  moduleNameMapper,
  ...ignored,
};

/** What phones are built from, written by Expo. */
const native = { ...backend, displayName: 'native', roots: ['<rootDir>/native'] };

module.exports = {
  projects: [app, browser, backend, native],
  // The first test of a file also compiles what it imports, and other work can hold the machine up: only a test that
  // hangs takes as long as this.
  testTimeout: 120_000,
};
