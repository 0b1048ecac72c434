import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import plist from '@expo/plist';
import { AndroidConfig } from 'expo/config-plugins';

const root = resolve(__dirname, '..');
const folders: string[] = [];

/** Writes the native projects as before a build, in a folder of their own, and reads what they say. */
async function prebuild(settings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'lindora-native-'));
  folders.push(folder);
  for (const path of ['app.config.js', 'package.json', 'native', 'src/platform/buildValueNames.json']) {
    cpSync(join(root, path), join(folder, path), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  const cli = ['node_modules/expo/bin/cli', 'prebuild', '--no-install'];
  const child = spawn(process.execPath, cli, {
    cwd: folder,
    env: { ...process.env, ...settings, EXPO_OFFLINE: '1', CI: '1' },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  const [status] = await once(child, 'close');
  if (status !== 0) throw new Error(output);

  const read = (path: string) => readFileSync(join(folder, path), 'utf8');
  const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(
    join(folder, 'android/app/src/main/AndroidManifest.xml'),
  );
  return { has: (path: string) => existsSync(join(folder, path)), read, manifest, info: readInfo(read) };
}

const readInfo = (read: (path: string) => string): Record<string, unknown> =>
  plist.parse(read('ios/Lindora/Info.plist'));

type Projects = Awaited<ReturnType<typeof prebuild>>;
let development: Projects;
let production: Projects;

beforeAll(async () => {
  [development, production] = await Promise.all([
    prebuild({ GOOGLE_MAPS_API_KEY_ANDROID: 'maps-key' }),
    prebuild({ BACKEND_SERVER_TYPE: 'production' }),
  ]);
}, 120_000);

afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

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

test('an iPhone says in our words what each permission is for', () => {
  const texts = Object.entries(development.info).filter(([name]) => name.endsWith('UsageDescription'));
  expect(texts.map(([name]) => name).sort()).toEqual([
    'NSCalendarsUsageDescription',
    'NSCalendarsWriteOnlyAccessUsageDescription',
    'NSCameraUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
  for (const [, text] of texts) expect(text).not.toMatch(/^Allow /);
});

test('an iPhone has the code that asks for each permission', () => {
  const [, list = ''] = /setup_permissions\(\[(.*?)\]\)/s.exec(development.read('ios/Podfile')) ?? [];
  expect(list.match(/\w+/g)).toEqual([
    'AppTrackingTransparency',
    'CalendarsWriteOnly',
    'Camera',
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
  expect(schemesOf(manifest.queries[0]?.intent)).toEqual(expect.arrayContaining(['tel', 'mailto', 'geo']));
  expect(info.LSApplicationQueriesSchemes).toEqual(
    expect.arrayContaining(['tel', 'mailto', 'maps', 'comgooglemaps']),
  );

  const [activity] = manifest.application?.[0]?.activity ?? [];
  expect(schemesOf(activity?.['intent-filter'])).toEqual(['ldapp', 'rivurederu']);
  expect(info.CFBundleURLTypes).toEqual([
    { CFBundleURLSchemes: expect.arrayContaining(['ldapp', 'rivurederu']) },
  ]);
});

test('plain http reaches the local backend, in development only', () => {
  const allows = ({ manifest, info }: Projects) => [
    manifest.application?.[0]?.$['android:usesCleartextTraffic'],
    info.NSAppTransportSecurity,
  ];
  expect(allows(development)).toEqual(['true', { NSAllowsLocalNetworking: true }]);
  expect(allows(production)).toEqual(['false', { NSAllowsLocalNetworking: false }]);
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
