import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import plist from '@expo/plist';
import { services } from './services';
import { type Projects, prebuild, removeProjects } from './testing/prebuild';

const keyFiles = mkdtempSync(join(tmpdir(), 'lindora-keys-'));

const madeUp = (name: string, contents: string) => {
  const file = join(keyFiles, name);
  writeFileSync(file, contents);
  return file;
};

const keys = {
  APPLE_PAY_MERCHANT_ID: 'merchant.test',
  APPLE_SIGN_IN_ENABLED: 'true',
  APPSFLYER_APPID_IOS: '1',
  APPSFLYER_DEV_KEY: 'key',
  BRANCH_KEY: 'key',
  BRAZE_API_KEY_ANDROID: 'key',
  BRAZE_API_KEY_IOS: 'key',
  BRAZE_ENDPOINT: 'braze.test',
  GOOGLE_ADS_APP_ID_ANDROID: 'ca-app-pub-1~1',
  GOOGLE_ADS_APP_ID_IOS: 'ca-app-pub-1~2',
  GOOGLE_IOS_URL_SCHEME: 'com.googleusercontent.apps.1',
  GOOGLE_SERVICES_FILE: madeUp('google-services.json', '{}'),
  GOOGLE_SERVICES_FILE_IOS: madeUp('GoogleService-Info.plist', '<plist><dict/></plist>'),
  INSTABUG_APP_TOKEN: 'token',
  META_APP_ID: '1',
  META_CLIENT_TOKEN: 'token',
  ONFIDO_ENABLED: 'true',
  SENTRY_DSN: 'https://key@sentry.test/1',
  STATSIG_CLIENT_KEY: 'key',
  STORE_PURCHASES_ENABLED: 'true',
  STRIPE_PUBLISHABLE_KEY: 'key',
};

let without: Projects;
let withKeys: Projects;

beforeAll(async () => {
  [without, withKeys] = await Promise.all([prebuild({}), prebuild(keys)]);
}, 120_000);

afterAll(() => {
  removeProjects();
  rmSync(keyFiles, { recursive: true });
});

/** React Native's own classes begin with com.facebook, too, and notifications come by way of Firebase. */
const vendors =
  /apple-?(authentication|signin)|appsflyer|branch[_.-]|braze|expo-iap|facebook[.-]?(sdk|app)|fbsdk|crashlytics|react-native-firebase|mobile-?ads|google-signin|instabug|onfido|sentry|stripe|vending\.BILLING|wallet/i;

/** The lists of packages to leave out are the only place where a project may name them. */
const exclusion = /^expoAutolinking\.exclude = .*$|use_expo_modules!\(exclude: .*\)/m;

const vendorsNamedIn = ({ folder }: Projects) =>
  ['android', 'ios'].flatMap((platform) =>
    readdirSync(join(folder, platform), { recursive: true, encoding: 'utf8' }).flatMap((name) => {
      const file = join(folder, platform, name);
      if (!statSync(file).isFile() || /\.(png|webp|jar)$/.test(name)) return [];
      const [vendor] = vendors.exec(readFileSync(file, 'utf8').replace(exclusion, '')) ?? [];
      return vendor ? [`${platform}/${name}: ${vendor}`] : [];
    }),
  );

test('projects name the services that have keys, and no others', () => {
  expect(vendorsNamedIn(without)).toEqual([]);
  expect(vendorsNamedIn(withKeys)).toEqual(
    expect.arrayContaining([
      expect.stringMatching('AndroidManifest.xml'),
      expect.stringMatching('Info.plist'),
      expect.stringMatching('entitlements'),
      expect.stringMatching('Podfile'),
    ]),
  );
});

/** What the build links, as the native projects ask for it. */
async function findLinked({ run, read }: Projects, platform: 'android' | 'ios') {
  const list = async (command: string, ...args: string[]) =>
    JSON.parse(
      await run(
        '--eval',
        "require('expo/bin/autolinking')",
        'expo-modules-autolinking',
        command,
        '--json',
        '--platform',
        platform,
        ...args,
      ),
    );
  const project = read(platform === 'ios' ? 'ios/Podfile' : 'android/settings.gradle');
  const excluded = exclusion.exec(project)?.[0].match(/(?<=')[^',]+(?=')/g) ?? [];
  const { dependencies } = await list('react-native-config');
  const { modules } = await list('resolve', '--exclude', ...excluded);
  return [
    ...Object.keys(dependencies),
    ...modules.map(({ packageName }: { packageName: string }) => packageName),
  ];
}

test.each(['android', 'ios'] as const)('packages are linked on %s only with their keys', async (platform) => {
  const [usual, all] = await Promise.all([findLinked(without, platform), findLinked(withKeys, platform)]);
  expect(usual).toContain('react-native-screens');
  expect(usual.filter((name) => vendors.test(name))).toEqual([]);
  expect(new Set(all.filter((name) => !usual.includes(name)))).toEqual(
    new Set([
      '@braze/expo-plugin',
      '@braze/react-native-sdk',
      '@config-plugins/react-native-branch',
      '@onfido/react-native-sdk',
      '@react-native-firebase/analytics',
      '@react-native-firebase/app',
      '@react-native-firebase/crashlytics',
      '@react-native-google-signin/google-signin',
      '@sentry/react-native',
      '@stripe/stripe-react-native',
      ...(platform === 'ios' ? ['expo-apple-authentication'] : []),
      'expo-iap',
      'instabug-reactnative',
      'react-native-appsflyer',
      'react-native-branch',
      'react-native-fbsdk-next',
      'react-native-google-mobile-ads',
    ]),
  );
});

test('what Android packages say of the whole app is overruled where this one says otherwise', () => {
  const attributes: Record<string, string | undefined> = { ...withKeys.manifest.application?.[0]?.$ };
  const manifests = ['@braze/expo-plugin', '@braze/react-native-sdk'].map((name) =>
    readFileSync(join(__dirname, '../node_modules', name, 'android/src/main/AndroidManifest.xml'), 'utf8'),
  );
  const theirs = manifests.flatMap((manifest) => [
    ...(/<application([^>]*)>/.exec(manifest)?.[1]?.matchAll(/(android:\w+)="(.*?)"/g) ?? []),
  ]);
  const conflicts = theirs.filter(([, name = '', value]) => attributes[name] && attributes[name] !== value);
  expect(conflicts.length).toBeGreaterThan(0);
  for (const [, name] of conflicts) expect(attributes['tools:replace']?.split(',')).toContain(name);
});

test('no two Android packages hand out files at the same address', () => {
  const linked = [
    '@stripe/stripe-react-native',
    'react-native-webview',
    'expo-image-picker',
    'expo-file-system',
  ];
  const providers = linked.flatMap((name) => {
    const folder = join(__dirname, '../node_modules', name, 'android/src/main');
    const manifest = readFileSync(join(folder, 'AndroidManifest.xml'), 'utf8');
    return [...manifest.matchAll(/<provider.*?android:name="(.*?)".*?android:authorities="(.*?)"/gs)];
  });
  const left = withKeys.manifest.application?.[0] as
    | { provider?: { $: Record<string, string> }[] }
    | undefined;
  const removed = left?.provider?.filter(({ $ }) => $['tools:node'] === 'remove');
  const names = removed?.map(({ $ }) => $['android:name']);
  const addresses = providers.flatMap(([, name, address]) => (names?.includes(name) ? [] : [address]));
  expect(addresses).toContainEqual(expect.stringMatching(/\.fileprovider$/));
  expect(new Set(addresses).size).toBe(addresses.length);
});

test('each import in the iPhone app’s bridging header has a line of its own', () => {
  const header = withKeys.read('ios/Lindora/Lindora-Bridging-Header.h').split('\n');
  expect(header).toEqual(expect.arrayContaining(['#import <React/RCTBridge.h>', '#import <RNAppsFlyer.h>']));
});

test('an iPhone app says that it tracks people only if a service does', () => {
  const trackedIn = ({ read }: Projects) => {
    const { NSPrivacyCollectedDataTypes: collected } = plist.parse(read('ios/Lindora/PrivacyInfo.xcprivacy'));
    return collected.flatMap((entry: Record<string, unknown>) =>
      entry.NSPrivacyCollectedDataTypeTracking ? [entry.NSPrivacyCollectedDataType] : [],
    );
  };
  expect(trackedIn(without)).toEqual([]);
  expect(trackedIn(withKeys)).toEqual(['NSPrivacyCollectedDataTypeDeviceID']);
});

test('Branch waits for the app on both phones', () => {
  const settings = { deferInitForPluginRuntime: true };
  expect(JSON.parse(withKeys.read('android/app/src/main/assets/branch.json'))).toEqual(settings);
  expect(JSON.parse(withKeys.read('ios/Lindora/branch.json'))).toEqual(settings);
  expect(withKeys.read('ios/Lindora.xcodeproj/project.pbxproj')).toMatch('branch.json in Resources');
});

test('Firebase links on iPhones, and collects nothing before the app tells it to', () => {
  expect(withKeys.read('ios/Podfile')).toContain("podfile_properties['ios.useFrameworks']");
  expect(JSON.parse(withKeys.read('ios/Podfile.properties.json'))['ios.useFrameworks']).toBe('static');
  expect(without.read('ios/Podfile.properties.json')).not.toContain('useFrameworks');
  const settings = JSON.parse(readFileSync(join(__dirname, '../firebase.json'), 'utf8'))['react-native'];
  expect(settings).toMatchObject({
    analytics_auto_collection_enabled: false,
    crashlytics_auto_collection_enabled: false,
  });
});

test('notifications of the marketplace reach an Android phone by way of Braze', () => {
  const settings = withKeys.read('android/app/src/main/res/values/braze.xml');
  expect(settings).toMatch(/fallback_firebase_cloud_messaging_service_enabled">true</);
  const [, heir = ''] = /fallback_firebase_cloud_messaging_service_classpath">([\w.]+)</.exec(settings) ?? [];
  const sources = join(__dirname, '../node_modules/expo-notifications/android/src/main/java');
  expect(readFileSync(join(sources, `${heir.replaceAll('.', '/')}.kt`), 'utf8')).toMatch(
    /: FirebaseMessagingService\(\)/,
  );
});

test('Braze’s own notifications have the app’s sign on Android, and lead somewhere', () => {
  const settings = withKeys.read('android/app/src/main/res/values/braze.xml');
  expect(settings).toMatch(/handle_push_deep_links_automatically">true</);
  expect(settings).toContain('>@drawable/notification_icon<');
  expect(withKeys.has('android/app/src/main/res/drawable-hdpi/notification_icon.png')).toBe(true);
  expect(settings).toContain('>@color/notification_icon_color<');
  expect(withKeys.read('android/app/src/main/res/values/colors.xml')).toContain('notification_icon_color');
});

test('an iPhone starts Firebase before the app, and tells AppsFlyer of links', () => {
  const delegate = withKeys.read('ios/Lindora/AppDelegate.swift');
  expect(delegate).toMatch(
    /FirebaseApp\.configure\(\)\s+return super\.application\(application, didFinishLaunchingWithOptions/,
  );
  expect(delegate).toMatch(/open url: URL.*?AppsFlyerAttribution\.shared\(\)\.handleOpen/s);
  expect(delegate).toMatch(/continue userActivity.*?AppsFlyerAttribution\.shared\(\)\.continue/s);
});

test('Stripe and Firebase come to an iPhone in the same way, as one wants only what the other refuses', () => {
  const podfile = withKeys.read('ios/Podfile');
  expect(podfile).toContain('$StripeDisableSPM = true');
  expect(podfile).toContain('$RNFirebaseDisableSPM = true');
});

test('Android packages ask only repositories that there are', () => {
  const [, unwanted = ''] =
    /replaceFirst\(\/(.*)\/, ''\)/.exec(withKeys.read('android/settings.gradle')) ?? [];
  const script = readFileSync(
    join(__dirname, '../node_modules/instabug-reactnative/android/build.gradle'),
    'utf8',
  );
  const left = script.replace(new RegExp(unwanted), '');
  expect(left).toContain('com.facebook.react:react-native');
  expect(left).not.toMatch(/jcenter|mvn\.instabug\.com/);
});

test('Android packages that name values for their code are allowed to', () => {
  const root = withKeys.read('android/build.gradle');
  const packages = Object.values(services).flatMap((service) =>
    'packages' in service ? service.packages : [],
  );
  const scripts = packages.flatMap((name) => {
    const file = join(__dirname, '../node_modules', name, 'android/build.gradle');
    return existsSync(file) ? [{ name, script: readFileSync(file, 'utf8') }] : [];
  });
  const forbidden = scripts.filter(
    ({ script }) =>
      /buildConfigField/.test(script) &&
      !/buildConfig\s*=?\s*true|plugin: .com\.facebook\.react/.test(script),
  );
  expect(forbidden.length).toBeGreaterThan(0);
  for (const { name } of forbidden) {
    expect(root).toMatch(new RegExp(`project\\(':${name}'\\).*?buildFeatures\\.buildConfig = true`, 's'));
  }
});

test('what AppsFlyer finds by its name keeps it in Android’s release builds, which shorten all others', () => {
  expect(withKeys.read('android/gradle.properties')).toMatch('enableMinifyInReleaseBuilds=true');
  expect(withKeys.read('android/app/proguard-rules.pro')).toMatch('-keep class com.appsflyer.** { *; }');
});
