const backendPort = process.env.BACKEND_PORT ?? '4000';

/** Build values reach the app as texts under `extra`; src/platform/buildConfig.ts reads them. */
const buildValues = {
  BACKEND_SERVER_TYPE: process.env.BACKEND_SERVER_TYPE ?? 'development',
  LOCAL_BACKEND_URL: process.env.BACKEND_URL ?? `http://localhost:${backendPort}`,
  /** Where addresses are looked up that the phone doesn't know; else the local backend plays that service. */
  GEOCODING_URL: process.env.GEOCODING_URL,
  GOOGLE_MAPS_GEOCODING_API_KEY_ANDROID: process.env.GOOGLE_MAPS_GEOCODING_API_KEY_ANDROID,
  GOOGLE_MAPS_GEOCODING_API_KEY_IOS: process.env.GOOGLE_MAPS_GEOCODING_API_KEY_IOS,
  GOOGLE_MAPS_GEOCODING_API_KEY_WEB: process.env.GOOGLE_MAPS_GEOCODING_API_KEY_WEB,
};

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Lindora',
  slug: 'lindora',
  version: '1.0.0',
  scheme: ['ldapp', 'rivurederu'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'test.lindora.app' },
  ios: { bundleIdentifier: 'test.lindora.app', supportsTablet: true },
  web: { bundler: 'metro', output: 'single', name: 'Lindora' },
  experiments: { reactCompiler: true },
  extra: buildValues,
};
