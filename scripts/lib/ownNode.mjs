import { spawn } from 'node:child_process';
import { existsSync, realpathSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { root } from './root.mjs';

/** The oldest that Expo and React Native run in. */
const OLDEST = [22, 13];

const { arch, platform } = process;
const family = platform === 'darwin' && arch === 'arm64' ? 'node-bin' : 'node';
const system = platform === 'win32' ? 'win' : platform;

/** The packages bring a Node for each usual computer, as many people still have an older one. */
const folder = join(root, 'node_modules', `${family}-${system}-${arch}`, 'bin');
const ownNode = join(folder, platform === 'win32' ? 'node.exe' : 'node');

const isNewEnough = () => {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  return major > OLDEST[0] || (major === OLDEST[0] && minor >= OLDEST[1]);
};

/** Goes on in the project's own Node, so that everybody has the same. Resolves only where this is it. */
export const goOnInOwnNode = () => {
  const isThere = existsSync(ownNode);
  if (!isThere && !isNewEnough()) {
    console.error(
      `This computer needs Node ${OLDEST.join('.')} or newer; this is Node ${process.versions.node}.`,
    );
    process.exit(1);
  }
  if (!isThere || realpathSync(ownNode) === realpathSync(process.execPath)) return undefined;
  return new Promise(() => {
    const child = spawn(ownNode, process.argv.slice(1), {
      stdio: 'inherit',
      env: { ...process.env, PATH: [folder, process.env.PATH].join(delimiter) },
    });
    // This one ends when the other has stopped what it runs.
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
    child.on('exit', (status) => process.exit(status ?? 1));
  });
};
