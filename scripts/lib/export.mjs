import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { root } from './root.mjs';

const releaseSettings = {
  EXPO_OFFLINE: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  NODE_ENV: 'production',
};

/** Builds the release form of the app for these platforms; answers the folder, or the output of the failure. */
export const exportApp = (folder, platforms) => {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      'node_modules/expo/bin/cli',
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      folder,
    ],
    { cwd: root, env: { ...process.env, ...releaseSettings }, encoding: 'utf8' },
  );
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
  return resolve(root, folder);
};
