import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import plist from '@expo/plist';
import { type Projects, prebuild, removeProjects } from './testing/prebuild';

let development: Projects;
let production: Projects;

beforeAll(async () => {
  [development, production] = await Promise.all([
    prebuild({ GOOGLE_MAPS_API_KEY_ANDROID: 'maps-key' }),
    prebuild({
      BACKEND_SERVER_TYPE: 'production',
      BUILD_NUMBER: '42',
      WEBSITE: 'https://www.lindora.test',
      WEBSITE_STG: 'https://staging.lindora.test',
      BRANCH_PRIMARY_LINK: 'go.lindora.test',
    }),
  ]);
}, 120_000);

afterAll(removeProjects);

test('Android is asked for what the app uses, and for nothing else', () => {
  const entries = development.manifest['uses-permission']?.map(({ $ }) => $) ?? [];
  const wanted = entries.filter((entry) => !('tools:node' in entry)).map((entry) => entry['android:name']);
  expect(wanted.map((name) => name.split('.').at(-1)).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'AD_ID',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_CALENDAR',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_IMAGES',
    'READ_MEDIA_VISUAL_USER_SELECTED',
    'VIBRATE',
    'WRITE_CALENDAR',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('Android phones need nothing that the app can do without', () => {
  const features = development.manifest['uses-feature']?.map(({ $ }) => $) ?? [];
  expect(features.filter((feature) => feature['android:required'] !== 'false')).toEqual([]);
  expect(features).toContainEqual(
    // Packages that need a camera would have the last word otherwise.
    expect.objectContaining({
      'android:name': 'android.hardware.camera',
      'tools:replace': 'android:required',
    }),
  );
});

test('an iPhone says in our words what each permission is for', () => {
  const texts = Object.entries(development.info).filter(([name]) => name.endsWith('UsageDescription'));
  expect(texts.map(([name]) => name).sort()).toEqual([
    'NSCalendarsUsageDescription',
    'NSCalendarsWriteOnlyAccessUsageDescription',
    'NSCameraUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    // Apple refuses apps without it whose packages could record sound, as the camera's can.
    'NSMicrophoneUsageDescription',
    'NSMotionUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
  for (const [, text] of texts) expect(text).not.toMatch(/^Allow /);
});

test('an iPhone leaves it to the app to ask about photos that somebody has not shared', () => {
  expect(development.info.PHPhotoLibraryPreventAutomaticLimitedAccessAlert).toBe(true);
});

test('an iPhone has the code that asks for each permission', () => {
  const [, list = ''] = /setup_permissions\(\[(.*?)\]\)/s.exec(development.read('ios/Podfile')) ?? [];
  expect(list.match(/\w+/g)).toEqual([
    'AppTrackingTransparency',
    'CalendarsWriteOnly',
    'Camera',
    'LocationAccuracy',
    'LocationWhenInUse',
    'Notifications',
    'PhotoLibrary',
    'PhotoLibraryAddOnly',
  ]);
});

test('links lead out of the app and into it', () => {
  const schemesOf = (intents: { data?: { $: Record<string, string | undefined> }[] }[] = []) =>
    intents.flatMap(({ data = [] }) => data.map(({ $ }) => $['android:scheme']));
  const { manifest, info } = development;
  expect(schemesOf(manifest.queries[0]?.intent)).toEqual(
    expect.arrayContaining(['tel', 'mailto', 'geo', 'market']),
  );
  expect(info.LSApplicationQueriesSchemes).toEqual(
    expect.arrayContaining(['tel', 'mailto', 'maps', 'comgooglemaps', 'itms-apps']),
  );

  const [activity] = manifest.application?.[0]?.activity ?? [];
  expect(schemesOf(activity?.['intent-filter'])).toEqual(['ldapp', 'rivurederu']);
  expect(info.CFBundleURLTypes).toEqual([
    { CFBundleURLSchemes: expect.arrayContaining(['ldapp', 'rivurederu']) },
  ]);
});

test('Android forgets a link once it is used, and notes the one that comes next', () => {
  const activity = development.read('android/app/src/main/java/test/lindora/app/MainActivity.kt');
  expect(activity).toMatch(/^import android.content.Intent$/m);
  const [, start = ''] = /fun onCreate\(savedInstanceState: Bundle\?\) \{(.*?)\n {2}\}/s.exec(activity) ?? [];
  // Packages read the intent as soon as the activity is created.
  expect(start).toMatch(
    /isFromRecents = .*LAUNCHED_FROM_HISTORY.*savedInstanceState != null \|\| isFromRecents\) \{\s+intent = .*super\.onCreate\(null\)$/s,
  );
  expect(activity).toMatch(/fun onNewIntent\(intent: Intent\) \{.*?post \{.*?setIntent\(intent\)\s+super/s);
});

test('both phones hand the app the texts that it was started with', () => {
  const activity = development.read('android/app/src/main/java/test/lindora/app/MainActivity.kt');
  expect(activity).toMatch(
    /object : DefaultReactActivityDelegate\([^{]+\) \{[^}]*fun getLaunchOptions\(\) = Bundle\(\)\.apply \{[^}]*getStringExtra/s,
  );
  expect(activity).toMatch(/^import android.os.Bundle$/m);
  expect(development.read('ios/Lindora/SceneDelegate.swift')).toMatch(
    /: ExpoAppSceneDelegate \{.*\n {2}override var initialProperties: \[AnyHashable: Any\]\? \{/s,
  );
});

test('an iPhone tells the link that opens a window before it draws the app there', () => {
  const delegate = development.read('ios/Lindora/SceneDelegate.swift');
  expect(delegate).toMatch(/^import UIKit$/m);
  expect(delegate).toMatch(
    /willConnectTo session.*\n {4}link = .*\n {4}super\.scene\(.*properties\["link"\] = link/s,
  );
});

test('links of the website and the link service open the app', () => {
  const hosts = ['www.lindora.test', 'go.lindora.test'];
  const [activity] = production.manifest.application?.[0]?.activity ?? [];
  expect(activity?.['intent-filter']).toContainEqual(
    expect.objectContaining({
      $: expect.objectContaining({ 'android:autoVerify': 'true' }),
      data: hosts.map((host) => ({ $: { 'android:scheme': 'https', 'android:host': host } })),
    }),
  );
  expect(plist.parse(production.read('ios/Lindora/Lindora.entitlements'))).toMatchObject({
    'com.apple.developer.associated-domains': hosts.map((host) => `applinks:${host}`),
  });
  expect(development.read('ios/Lindora/Lindora.entitlements')).not.toContain('associated-domains');
});

test('plain http reaches the local backend, in development only', () => {
  const allows = ({ manifest, info }: Projects) => [
    manifest.application?.[0]?.$['android:usesCleartextTraffic'],
    info.NSAppTransportSecurity,
  ];
  expect(allows(development)).toEqual(['true', { NSAllowsLocalNetworking: true }]);
  expect(allows(production)).toEqual(['false', { NSAllowsLocalNetworking: false }]);
});

test('a build for real people looks for no backend on the computer that made it', () => {
  const env = { ...process.env, BACKEND_HOST: '192.168.1.20' };
  const findBackend = (type: string) => {
    jest.replaceProperty(process, 'env', { ...env, BACKEND_SERVER_TYPE: type });
    let config: { extra: Record<string, string> } | undefined;
    jest.isolateModules(() => {
      config = require('../app.config');
    });
    return config?.extra.LOCAL_BACKEND_URL;
  };
  expect(findBackend('development')).toBe('http://192.168.1.20:4000');
  expect(findBackend('production')).toBeUndefined();
  jest.restoreAllMocks();
});

test('Android keeps what the app stores on this phone', () => {
  const attributes: Record<string, string | undefined> = { ...development.manifest.application?.[0]?.$ };
  expect(attributes['android:allowBackup']).toBe('false');
  const [, file] = attributes['android:dataExtractionRules']?.split('@xml/') ?? [];
  const rules = development.read(`android/app/src/main/res/xml/${file}.xml`);
  for (const way of ['cloud-backup', 'device-transfer']) {
    const [, kept] = new RegExp(`<${way}>(.*?)</${way}>`, 's').exec(rules) ?? [];
    expect(kept?.match(/(?<=exclude domain=")\w+/g)).toEqual([
      'root',
      'file',
      'database',
      'sharedpref',
      'external',
    ]);
  }
});

test('both stores get what they ask for: a number for each build, a manifest of what is collected', () => {
  expect(production.read('android/app/build.gradle')).toMatch(/versionCode 42\b/);
  expect(production.info.CFBundleVersion).toBe('42');
  const collected = production.read('ios/Lindora/PrivacyInfo.xcprivacy');
  expect(collected).toContain('NSPrivacyCollectedDataTypePreciseLocation');
  expect(production.read('ios/Lindora.xcodeproj/project.pbxproj')).toMatch(
    'PrivacyInfo.xcprivacy in Resources',
  );
});

test('an English app isn’t turned round on an Arabic phone', () => {
  expect(development.manifest.application?.[0]?.$).toMatchObject({ 'android:supportsRtl': 'false' });
});

test('Android shows all notifications in the channel that the app names', () => {
  const entries = development.manifest.application?.[0]?.['meta-data'] ?? [];
  const channel = entries.find(({ $ }) => $['android:name'].endsWith('default_notification_channel_id'))?.$;
  const sources = [
    'src/platform/other-apps/pushNotifications.ts',
    'node_modules/expo-notifications/android/src/main/java/expo/modules/notifications/notifications/presentation/builders/BaseNotificationBuilder.kt',
  ];
  for (const path of sources) {
    expect(readFileSync(join(__dirname, '..', path), 'utf8')).toMatch(
      new RegExp(`['"]${channel?.['android:value']}['"]`),
    );
  }
});

test('maps have their key', () => {
  const keyOf = ({ manifest }: Projects) =>
    manifest.application?.[0]?.['meta-data']?.find(
      ({ $ }) => $['android:name'] === 'com.google.android.geo.API_KEY',
    )?.$['android:value'];
  expect(keyOf(development)).toBe('maps-key');
  expect(keyOf(production)).toBeUndefined();
});

test('the first picture and the fonts are part of the build', () => {
  const { has, read, info } = development;
  expect(read('android/app/src/main/res/values/colors.xml')).toMatch(/splashscreen_background">#00734F/);
  expect(has('android/app/src/main/res/drawable-hdpi/splashscreen_logo.png')).toBe(true);
  expect(has('ios/Lindora/Images.xcassets/SplashScreenLogo.imageset')).toBe(true);

  expect(read('android/app/src/main/java/test/lindora/app/MainApplication.kt')).toContain(
    'addCustomFont(this, "Lato", R.font.xml_lato)',
  );
  expect(info.UIAppFonts).toEqual(['Lato_400Regular.ttf', 'Lato_700Bold.ttf']);
});

test('Xcode and Gradle pack the app with the Node that has written their projects', () => {
  expect(development.read('ios/.xcode.env')).toContain(`NODE_BINARY="${process.execPath}"`);
  const [, settings = ''] = /^react \{(.*?)^\}/ms.exec(development.read('android/app/build.gradle')) ?? [];
  expect(settings).toContain(`\n    nodeExecutableAndArgs = ["${process.execPath}"]\n`);
});

test('an iPhone’s app has a scene, which hands it links and notifications', () => {
  expect(development.info.UIApplicationSceneManifest).toMatchObject({
    UISceneConfigurations: {
      UIWindowSceneSessionRoleApplication: [
        { UISceneDelegateClassName: expect.stringContaining('SceneDelegate') },
      ],
    },
  });
  expect(development.read('ios/Lindora/SceneDelegate.swift')).toContain(
    'class SceneDelegate: ExpoAppSceneDelegate',
  );
});

test('an iPhone’s status bar obeys the app’s screens', () => {
  expect(development.info.UIViewControllerBasedStatusBarAppearance).toBe(true);
  const delegate = development.read('ios/Lindora/AppDelegate.swift');
  expect(delegate).toMatch(
    /^class ReactNativeDelegate: \w+ \{[^}]*func createRootViewController\(\) -> UIViewController \{\s+return RootViewController\(\)/m,
  );
  expect(delegate).toMatch(/^class RootViewController: ExpoRootViewController \{/m);
});
