import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import type { SavedMemory } from './memory';

/** Where the world outlives a restart. */
export interface MemoryStore {
  load(): SavedMemory | undefined;
  save(saved: SavedMemory): void;
}

/** Saved data is dropped after a day: the dates of its seeds would look abandoned by then. */
const LIFETIME = 86_400_000;

/** Ignores a file that is older than the code: seeds and the shape of records may have changed. */
export function memoryFile(path: string): MemoryStore {
  return {
    load: () => {
      try {
        const { mtimeMs } = statSync(path);
        const isCurrent = mtimeMs > Date.now() - LIFETIME && mtimeMs > lastChange(__dirname);
        return isCurrent ? (deserialize(readFileSync(path)) as SavedMemory) : undefined;
      } catch {
        return undefined;
      }
    },
    save: (saved) => {
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, serialize(saved), { mode: 0o600 });
    },
  };
}

const lastChange = (folder: string) =>
  Math.max(
    ...readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(
      (name) => statSync(join(folder, name)).mtimeMs,
    ),
  );
