import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import plist from '@expo/plist';
import { AndroidConfig } from 'expo/config-plugins';

const root = resolve(__dirname, '../..');
const sources = [
  'app.config.js',
  'react-native.config.js',
  'package.json',
  'native',
  'src/platform/bundle/buildValueNames.json',
];
const folders: string[] = [];

/** Writes the native projects as before a build, in a folder of their own, and reads what they say. */
export async function prebuild(settings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'lindora-native-'));
  folders.push(folder);
  for (const path of sources) cpSync(join(root, path), join(folder, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));

  const run = async (...args: string[]) => {
    const child = spawn(process.execPath, args, {
      cwd: folder,
      env: { ...process.env, ...settings, EXPO_OFFLINE: '1', CI: '1' },
    });
    let [output, errors] = ['', ''];
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (errors += text));
    const [status] = await once(child, 'close');
    if (status !== 0) throw new Error(output + errors);
    return output;
  };
  await run('node_modules/expo/bin/cli', 'prebuild', '--no-install');

  const read = (path: string) => readFileSync(join(folder, path), 'utf8');
  const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(
    join(folder, 'android/app/src/main/AndroidManifest.xml'),
  );
  const info: Record<string, unknown> = plist.parse(read('ios/Lindora/Info.plist'));
  return { folder, run, has: (path: string) => existsSync(join(folder, path)), read, manifest, info };
}

export type Projects = Awaited<ReturnType<typeof prebuild>>;

export const removeProjects = () => {
  for (const folder of folders) rmSync(folder, { recursive: true });
};
