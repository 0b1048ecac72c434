const plugins = require('./native/plugins');
const buildValueNames = require('./src/platform/buildValueNames.json');

const { BACKEND_HOST = 'localhost', BACKEND_PORT = '4000' } = process.env;

/** These reach the app as texts under `extra`; src/platform/buildConfig.ts reads them. */
const buildValues = {
  ...Object.fromEntries(Object.keys(buildValueNames).map((name) => [name, process.env[name]])),
  BACKEND_SERVER_TYPE: process.env.BACKEND_SERVER_TYPE ?? 'development',
  LOCAL_BACKEND_URL: process.env.BACKEND_URL ?? `http://${BACKEND_HOST}:${BACKEND_PORT}`,
};
const isDevelopment = buildValues.BACKEND_SERVER_TYPE === 'development';

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Lindora',
  slug: 'lindora',
  version: '1.0.0',
  scheme: ['ldapp', 'rivurederu'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  icon: './native/images/icon.png',
  android: {
    package: 'test.lindora.app',
    adaptiveIcon: { foregroundImage: './native/images/sign.png', backgroundColor: '#00734F' },
    permissions: ['android.permission.CAMERA', 'android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    config: { googleMaps: { apiKey: buildValues.GOOGLE_MAPS_API_KEY_ANDROID } },
  },
  ios: {
    bundleIdentifier: 'test.lindora.app',
    supportsTablet: true,
    infoPlist: { NSAppTransportSecurity: { NSAllowsLocalNetworking: isDevelopment } },
  },
  web: { bundler: 'metro', output: 'single', name: 'Lindora' },
  experiments: { reactCompiler: true },
  plugins: plugins({ isDevelopment }),
  extra: buildValues,
};
