const { plugins } = require('./services');

const brand = '#00734F';

const lato = (face) => `node_modules/@expo-google-fonts/lato/${face}/Lato_${face}.ttf`;

const latoFamily = {
  fontFamily: 'Lato',
  fontDefinitions: [
    { path: lato('400Regular'), weight: 400 },
    { path: lato('700Bold'), weight: 700 },
  ],
};

const cameraPermission = 'Take photos of what you sell, without leaving the app.';
const photosPermission = 'Choose photos of what you sell, or of what a chat is about.';

const addEventsPermission = 'Keep the events that you want to go to in your calendar.';

/** What the packages need in the native projects, with the texts that people read when the phone asks them. */
module.exports = ({ isDevelopment }) => [
  // Of two plugins the earlier one has the last word.
  ...plugins,
  ['./native/withManifest', { allowsPlainHttp: isDevelopment }],
  './native/withOneUsePerLink',
  './native/withLaunchProperties',
  './native/withMicrophoneText',
  './native/withOwnNode',
  './native/withStatusBar',
  './native/withoutBackup',
  './native/withoutUnusedPackages',
  ['expo-splash-screen', { backgroundColor: brand, image: './native/images/sign.png', imageWidth: 240 }],
  [
    'expo-font',
    { android: { fonts: [latoFamily] }, ios: { fonts: latoFamily.fontDefinitions.map(({ path }) => path) } },
  ],
  [
    'expo-camera',
    // Android would carry a whole reader of bar codes.
    {
      cameraPermission,
      microphonePermission: false,
      recordAudioAndroid: false,
      barcodeScannerEnabled: false,
    },
  ],
  [
    'expo-image-picker',
    {
      cameraPermission,
      photosPermission,
      microphonePermission: false,
    },
  ],
  [
    'expo-media-library',
    {
      photosPermission,
      savePhotosPermission: 'Keep the photos that you take here in your library, too.',
      granularPermissions: ['photo'],
      // The app has a banner of its own for people who share only some photos.
      preventAutomaticLimitedAccessAlert: true,
    },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: 'See what is for sale near you, and how far away it is.',
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      locationFullAccuracyPermission: false,
      // The package can also follow how people move. Apple refuses apps that could without this text, also if they never do.
      motionUsagePermission: 'Lindora looks for where you are only, and never at how you move.',
    },
  ],
  [
    'expo-calendar',
    {
      calendarPermission: addEventsPermission,
      writeOnlyCalendarPermission: addEventsPermission,
      writeOnlyAccess: true,
      remindersPermission: false,
    },
  ],
  [
    'expo-notifications',
    {
      icon: './native/images/notification.png',
      color: brand,
      // The package shows those that come while the app is open in this channel: Android would open another for the rest.
      defaultChannel: 'expo_notifications_fallback_notification_channel',
      mode: isDevelopment ? 'development' : 'production',
    },
  ],
  [
    'expo-tracking-transparency',
    { userTrackingPermission: 'See ads that fit you better. Lindora works the same if you say no.' },
  ],
  [
    'react-native-permissions',
    {
      iosPermissions: [
        'AppTrackingTransparency',
        'CalendarsWriteOnly',
        'Camera',
        'LocationAccuracy',
        'LocationWhenInUse',
        'Notifications',
        'PhotoLibrary',
        'PhotoLibraryAddOnly',
      ],
    },
  ],
];
