import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { SavedSessions, SessionStore } from './sessions';

/** Readable by this user only. An unreadable file counts as none: people log in again. */
export function sessionFile(path: string): SessionStore {
  return {
    load: () => {
      try {
        return JSON.parse(readFileSync(path, 'utf8')) as SavedSessions;
      } catch {
        return undefined;
      }
    },
    save: (saved) => {
      mkdirSync(dirname(path), { recursive: true });
      writeFileSync(path, JSON.stringify(saved), { mode: 0o600 });
    },
  };
}
