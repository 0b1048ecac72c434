import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const shorten = (text) => text.replace(/(-[0-9a-f]{8})[0-9a-f]{24}(?=\.js)/g, '$1');

/**
 * Cuts the version in the names of scripts to eight digits. The first download names every screen's script, and random
 * digits can't be packed.
 */
export const shortenScriptNames = (folder) => {
  const scripts = join(folder, '_expo/static/js/web');
  for (const name of readdirSync(scripts)) renameSync(join(scripts, name), join(scripts, shorten(name)));
  for (const file of [
    join(folder, 'index.html'),
    ...readdirSync(scripts).map((name) => join(scripts, name)),
  ]) {
    if (!file.endsWith('.map')) writeFileSync(file, shorten(readFileSync(file, 'utf8')));
  }
};
