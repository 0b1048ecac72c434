import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Kilobytes, gzip: what a phone loads before it can draw the first screen. */
export const sizeGoal = 540;

const readScripts = (folder) => {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  return [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) =>
    readFileSync(join(folder, path), 'utf8'),
  );
};

const toKilobytes = (bytes) => Math.round(bytes / 1000);

const packedSize = (scripts) => scripts.reduce((sum, text) => sum + gzipSync(text).length, 0);

export const firstDownload = (folder) => toKilobytes(packedSize(readScripts(folder)));

/** "src/domain/feed" or "react-dom". */
const roomOf = (source = '') =>
  source.match(/node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules)/)?.[1] ??
  source.match(/(?:src\/[^/]+(?:\/[^/]+(?=\/))?|[^/]+$)/)?.[0] ??
  'other';

/** The bundler's own code round a module belongs to no file. */
export const sourceOf = (map, number, line) => {
  for (let column = line.length; column > 0; column -= 20) {
    const { originalSource } = map.findEntry(number, column);
    if (originalSource) return originalSource;
  }
  return undefined;
};

/** What each room and package adds to the first download, the largest first: `[room, kilobytes]`. */
export const firstDownloadByRoom = (folder) => {
  const scripts = readScripts(folder);
  const maps = new Map();
  const sizes = new Map();
  for (const script of scripts) {
    const [, path] = script.match(/\/\/# sourceMappingURL=(\S+)/);
    if (!maps.has(path)) maps.set(path, new SourceMap(JSON.parse(readFileSync(join(folder, path), 'utf8'))));
    for (const [number, line] of script.split('\n').entries()) {
      const room = roomOf(sourceOf(maps.get(path), number, line));
      sizes.set(room, (sizes.get(room) ?? 0) + line.length);
    }
  }
  const share = packedSize(scripts) / scripts.join('').length;
  return [...sizes].map(([room, size]) => [room, toKilobytes(size * share)]).sort(([, a], [, b]) => b - a);
};
