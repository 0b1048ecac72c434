const platformOf = (caller) => caller?.platform;

module.exports = (api) => {
  const isWeb = api.caller(platformOf) === 'web';
  return {
    presets: [['babel-preset-expo', { unstable_transformImportMeta: true, worklets: !isWeb }]],
    plugins: [
      // A browser runs worklets as they stand; the copies of their source that phones need stay out.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
      ...(api.env('test') ? ['./jest/dynamicImport'] : []),
    ],
  };
};
