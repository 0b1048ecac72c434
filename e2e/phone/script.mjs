import { existsSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from '../../scripts/lib/export.mjs';
import { root } from '../../scripts/lib/root.mjs';

const changed = (path) => statSync(join(root, path)).mtimeMs;

const isFresh = (folder) => {
  if (!existsSync(folder)) return false;
  const settings = readdirSync(root).filter((name) => /^\.env|\.(js|json|ts)$/.test(name));
  const sources = readdirSync(join(root, 'src'), { recursive: true }).map((name) => join('src', name));
  return statSync(folder).mtimeMs > Math.max(...[...settings, ...sources].map(changed));
};

/** The release script for this system, but readable and with a source map; made anew when a source is newer. */
export const readyScript = (os) => {
  const target = join(root, 'node_modules/.cache/phone', os);
  const folder = join(target, '_expo/static/js', os);
  if (!isFresh(folder)) {
    console.log(`Exporting the app for ${os} (a minute or two) …`);
    const start = new Date();
    rmSync(target, { recursive: true, force: true });
    exportApp(target, [os], ['--no-bytecode', '--no-minify']);
    // What was saved in the meantime may be missing.
    utimesSync(folder, start, start);
  }
  return join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? '');
};
