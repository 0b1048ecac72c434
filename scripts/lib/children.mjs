import { spawn } from 'node:child_process';
import { root } from './root.mjs';

const children = new Set();

/** Starts a process that ends with this one, in a group of its own so that its children end too. */
export const start = (command, args, { env = {}, onLine } = {}) => {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: process.platform !== 'win32',
  });
  children.add(child);
  child.once('exit', () => children.delete(child));
  for (const stream of [child.stdout, child.stderr]) {
    let rest = '';
    stream.setEncoding('utf8').on('data', (text) => {
      const lines = (rest + text).split('\n');
      rest = lines.pop() ?? '';
      for (const line of lines) onLine?.(line);
    });
  }
  return child;
};

export const stop = (child) => {
  try {
    if (process.platform === 'win32') child.kill();
    else process.kill(-child.pid, 'SIGTERM');
  } catch {
    // It has ended by itself.
  }
};

export const stopAll = () => {
  for (const child of children) stop(child);
};

/** Ends everything that was started when this process is asked to end. */
export const stopWithProcess = () => {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => {
      stopAll();
      process.exit(signal === 'SIGINT' ? 0 : 1);
    });
  }
  process.on('exit', stopAll);
};

/** Resolves once the address answers; rejects when the process behind it ends before that. */
export const waitFor = (url, child, seconds = 120) =>
  new Promise((resolve, reject) => {
    const end = Date.now() + seconds * 1000;
    let ended = false;
    child.once('exit', () => {
      ended = true;
      reject(new Error(`ended before ${url} answered`));
    });
    const ask = async () => {
      if (ended) return;
      const answer = await fetch(url, { signal: AbortSignal.timeout(seconds * 1000) }).catch(() => null);
      if (answer?.ok) resolve(answer);
      else if (Date.now() > end) reject(new Error(`${url} didn't answer in ${seconds} s`));
      else setTimeout(ask, 200);
    };
    ask();
  });
