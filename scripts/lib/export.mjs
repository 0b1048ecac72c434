import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { cutFirstScript } from './firstScript.mjs';
import { root } from './root.mjs';
import { shortenScriptNames } from './scriptNames.mjs';
import { deferSharedCode } from './sharedCode.mjs';

/** What holds for phones, too, stands in .env.production, as Gradle and Xcode export the app by themselves. */
const browserSettings = {
  // Modules read their imports when they run; getters for every one of them cost a tenth of the script. Packages for
  // phones that import each other in a circle, as expo-file-system does, would find nothing there.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

/**
 * Builds the release form of the app, for the browser or for phones, and answers its folder; throws the bundler's
 * output.
 */
export const exportApp = (folder, platforms, flags = []) => {
  const isForBrowser = platforms.includes('web');
  if (isForBrowser && platforms.length > 1)
    throw new Error('The browser has settings of its own: export it alone');
  const target = resolve(root, folder);
  // Scripts of an earlier build would be taken for part of this one.
  rmSync(target, { recursive: true, force: true });
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      'node_modules/expo/bin/cli',
      'export',
      // Crash reports are read with the maps; without them Hermes would put line tables into the phones' files.
      '--source-maps',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      target,
      ...flags,
    ],
    {
      cwd: root,
      env: { ...process.env, EXPO_OFFLINE: '1', ...(isForBrowser && browserSettings) },
      encoding: 'utf8',
    },
  );
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
  if (isForBrowser) {
    shortenScriptNames(target);
    deferSharedCode(target);
    cutFirstScript(target);
  }
  return target;
};
