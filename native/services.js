const { env } = process;

/**
 * The outside services that a build can have. Without all of its keys a service isn't there: its packages are neither
 * linked nor bundled, and no native project knows of it.
 *
 * - keys: the environment variables that switch it on
 * - packages: what phones need; browserPackages: what browsers need; a service without either needs no package
 * - plugins: what the packages want to be said in the native projects
 */
const services = {
  appleSignIn: {
    keys: ['APPLE_SIGN_IN_ENABLED'],
    packages: ['expo-apple-authentication'],
    plugins: ['expo-apple-authentication'],
  },
  appsFlyer: {
    keys: ['APPSFLYER_DEV_KEY', 'APPSFLYER_APPID_IOS'],
    packages: ['react-native-appsflyer'],
    plugins: [
      'react-native-appsflyer',
      './native/withHeaderLine',
      './native/withLinkMethods',
      [
        './native/withKeptClasses',
        ['com.appsflyer.**', 'com.android.installreferrer.**', 'kotlin.jvm.internal.**'],
      ],
      ['./native/withBuildConfig', 'react-native-appsflyer'],
    ],
  },
  branch: {
    keys: ['BRANCH_KEY'],
    packages: ['react-native-branch', '@config-plugins/react-native-branch'],
    plugins: [
      ['@config-plugins/react-native-branch', { apiKey: env.BRANCH_KEY }],
      './native/withBranchSettings',
      ['./native/withBuildConfig', 'react-native-branch'],
    ],
  },
  braze: {
    keys: ['BRAZE_API_KEY_ANDROID', 'BRAZE_API_KEY_IOS', 'BRAZE_ENDPOINT'],
    packages: ['@braze/react-native-sdk', '@braze/expo-plugin'],
    plugins: [
      [
        '@braze/expo-plugin',
        {
          // Braze gets all of an Android phone's notifications, and drops the marketplace's own unless told whose they are.
          androidFirebaseMessagingFallbackServiceEnabled: true,
          androidFirebaseMessagingFallbackServiceClasspath:
            'expo.modules.notifications.service.ExpoFirebaseMessagingService',
          // Without these a press on one of Braze's own does nothing, and its sign is a white square.
          androidHandlePushDeepLinksAutomatically: true,
          androidNotificationSmallIcon: '@drawable/notification_icon',
          androidNotificationAccentColor: '@color/notification_icon_color',
        },
      ],
    ],
  },
  cardFields: {
    keys: ['STRIPE_PUBLISHABLE_KEY'],
    browserPackages: ['@stripe/stripe-js'],
  },
  facebook: {
    keys: ['META_APP_ID', 'META_CLIENT_TOKEN'],
    packages: ['react-native-fbsdk-next'],
    plugins: [
      [
        'react-native-fbsdk-next',
        {
          appID: env.META_APP_ID,
          clientToken: env.META_CLIENT_TOKEN,
          displayName: 'Lindora',
          scheme: `fb${env.META_APP_ID}`,
          // It signs people in, and learns nothing else of them.
          isAutoInitEnabled: false,
          autoLogAppEventsEnabled: false,
          advertiserIDCollectionEnabled: false,
        },
      ],
    ],
  },
  firebase: {
    keys: ['GOOGLE_SERVICES_FILE', 'GOOGLE_SERVICES_FILE_IOS'],
    packages: [
      '@react-native-firebase/app',
      '@react-native-firebase/analytics',
      '@react-native-firebase/crashlytics',
    ],
    plugins: [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/analytics',
      '@react-native-firebase/crashlytics',
      './native/withStaticFrameworks',
      './native/withFirebaseStarted',
    ],
  },
  googleAds: {
    keys: ['GOOGLE_ADS_APP_ID_ANDROID', 'GOOGLE_ADS_APP_ID_IOS'],
    packages: ['react-native-google-mobile-ads'],
    plugins: [
      [
        'react-native-google-mobile-ads',
        {
          androidAppId: env.GOOGLE_ADS_APP_ID_ANDROID,
          iosAppId: env.GOOGLE_ADS_APP_ID_IOS,
          delayAppMeasurementInit: true,
        },
      ],
    ],
  },
  googleSignIn: {
    keys: ['GOOGLE_IOS_URL_SCHEME'],
    packages: ['@react-native-google-signin/google-signin'],
    plugins: [['@react-native-google-signin/google-signin', { iosUrlScheme: env.GOOGLE_IOS_URL_SCHEME }]],
  },
  instabug: {
    keys: ['INSTABUG_APP_TOKEN'],
    packages: ['instabug-reactnative'],
    plugins: ['./native/withoutJcenter'],
  },
  onfido: { keys: ['ONFIDO_ENABLED'], packages: ['@onfido/react-native-sdk'] },
  sentry: {
    keys: ['SENTRY_DSN'],
    packages: ['@sentry/react-native'],
    plugins: [['@sentry/react-native', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }]],
  },
  statsig: {
    keys: ['STATSIG_CLIENT_KEY'],
    packages: ['@statsig/js-client'],
    browserPackages: ['@statsig/js-client'],
  },
  store: { keys: ['STORE_PURCHASES_ENABLED'], packages: ['expo-iap'], plugins: ['expo-iap'] },
  stripe: {
    keys: ['STRIPE_PUBLISHABLE_KEY'],
    packages: ['@stripe/stripe-react-native'],
    plugins: [
      [
        '@stripe/stripe-react-native',
        {
          merchantIdentifier: env.APPLE_PAY_MERCHANT_ID,
          enableGooglePay: true,
          // As a Swift package it wants dynamic frameworks only, and Firebase static ones.
          disableSPM: true,
        },
      ],
      './native/withoutStripeFiles',
    ],
  },
};

const entries = Object.entries(services);
const isGiven = (key) => Boolean(env[key]) && env[key] !== 'false';
const isOn = ({ keys }) => keys.every(isGiven);

/** Names of the switched-on services that have packages of this kind, or need none at all. */
const connected = (kind) =>
  entries.flatMap(([name, service]) => {
    const needsNone = !service.packages && !service.browserPackages;
    return (service[kind] || needsNone) && isOn(service) ? [name] : [];
  });

/** The packages that a build for this kind of device leaves out. */
const unused = (kind) => {
  const all = entries.flatMap(([, { packages = [], browserPackages = [] }]) => [
    ...packages,
    ...browserPackages,
  ]);
  const used = new Set(connected(kind).flatMap((name) => services[name][kind] ?? []));
  return [...new Set(all)].filter((name) => !used.has(name));
};

module.exports = {
  services,
  onPhones: { connected: connected('packages'), unused: unused('packages') },
  inBrowsers: { connected: connected('browserPackages'), unused: unused('browserPackages') },
  plugins: entries.flatMap(([, service]) => (isOn(service) ? (service.plugins ?? []) : [])),
};
