const platformOf = (caller) => caller?.platform;

module.exports = (api) => {
  const isWeb = api.caller(platformOf) === 'web';
  return {
    presets: [['babel-preset-expo', { unstable_transformImportMeta: true, worklets: !isWeb }]],
    plugins: [
      // Builds get it from Expo. It has to be the first: it reads the code as it was written.
      ...(api.env('test')
        ? [['babel-plugin-react-compiler', { sources: (file) => !file.includes('node_modules') }]]
        : []),
      // A browser runs worklets as they stand; the copies of their source that phones need stay out.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      ...(api.env('test') ? ['./jest/dynamicImport'] : []),
    ],
  };
};
