const findLinkHosts = require('./native/linkHosts');
const plugins = require('./native/plugins');
const privacyManifests = require('./native/privacyManifest');
const { inBrowsers, onPhones } = require('./native/services');
const buildValueNames = require('./src/platform/bundle/buildValueNames.json');

/** Both stores take each number once. */
const { BUILD_NUMBER = '1' } = process.env;

const { BACKEND_URL, BACKEND_HOST, BACKEND_PORT = '4000', STAGING_PORT } = process.env;

const backendType = process.env.BACKEND_SERVER_TYPE ?? 'development';
const isDevelopment = backendType === 'development';

/** Builds for real people know no local backend, or it would stand in for services that they have no keys of. */
const hasLocalBackend = isDevelopment || Boolean(BACKEND_URL);
const localHost = `http://${BACKEND_HOST ?? 'localhost'}`;

/** Builds for other environments have them only if they ask for them. */
const developerTools = isDevelopment
  ? {
      INSTABUG_ENABLED: 'true',
      SHOW_DEVELOPER_MENU: 'true',
      SHOW_EXPERIMENT_MENU: 'true',
      SHOW_FEED_DEBUG_MENU: 'true',
      SHOW_SERVER_MENU: 'true',
    }
  : {};

/** These reach the app as texts under `extra`; src/platform/bundle/buildConfig.ts reads them. */
const buildValues = {
  ...developerTools,
  ...Object.fromEntries(
    Object.keys(buildValueNames).flatMap((name) => (name in process.env ? [[name, process.env[name]]] : [])),
  ),
  BACKEND_SERVER_TYPE: backendType,
  LOCAL_BACKEND_URL: hasLocalBackend ? (BACKEND_URL ?? `${localHost}:${BACKEND_PORT}`) : undefined,
  LOCAL_STAGING_URL: hasLocalBackend && STAGING_PORT ? `${localHost}:${STAGING_PORT}` : undefined,
  PHONE_SERVICES: onPhones.connected.join(' '),
  BROWSER_SERVICES: inBrowsers.connected.join(' '),
};

const linkHosts = findLinkHosts(buildValues);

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
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: {
      foregroundImage: './native/images/sign.png',
      monochromeImage: './native/images/sign.png',
      backgroundColor: '#00734F',
    },
    permissions: ['android.permission.CAMERA', 'android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkHosts.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['DEFAULT', 'BROWSABLE'],
            data: linkHosts.map((host) => ({ scheme: 'https', host })),
          },
        ]
      : undefined,
    config: { googleMaps: { apiKey: buildValues.GOOGLE_MAPS_API_KEY_ANDROID } },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  ios: {
    bundleIdentifier: 'test.lindora.app',
    buildNumber: BUILD_NUMBER,
    supportsTablet: true,
    associatedDomains: linkHosts.length ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE_IOS,
    privacyManifests,
    // Nothing but the connections is encrypted: Apple would ask about it at each upload.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      // iPhones say only for these kinds of links whether another app opens them.
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'maps', 'comgooglemaps', 'itms-apps'],
      NSAppTransportSecurity: { NSAllowsLocalNetworking: isDevelopment },
    },
  },
  web: { bundler: 'metro', output: 'single', name: 'Lindora' },
  experiments: { reactCompiler: true },
  plugins: plugins({ isDevelopment }),
  extra: buildValues,
};
