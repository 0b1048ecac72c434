import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { join } from 'node:path';
import { goOnInOwnNode } from './ownNode.mjs';
import { root } from './root.mjs';

const changed = (file) => statSync(join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** npm notes in node_modules what it installed; a newer package-lock.json names something else. */
const isUpToDate = () => changed('node_modules/.package-lock.json') >= changed('package-lock.json');

/** Installs what package-lock.json names, unless it is there. */
const installDependencies = () => {
  if (isUpToDate()) return;
  console.log('Installing the dependencies (about a minute) …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { status, stderr } = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    encoding: 'utf8',
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  if (status !== 0) {
    console.error(`The dependencies could not be installed.\n${stderr ?? ''}`);
    process.exit(1);
  }
};

/** Every script of the project begins with this: afterwards it has all packages, and runs in the project's own Node. */
export const prepare = async () => {
  installDependencies();
  await goOnInOwnNode();
};
