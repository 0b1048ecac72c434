import { logError } from '@/platform/debugLog';
import { safeJSONParse } from '../storage/safeJSONParse';
import type { RecordMembers } from './recordText';

export type RecordStorage = {
  getItem(name: string): Promise<string | null | undefined>;
  setItem(name: string, text: string): Promise<unknown>;
  removeItem(name: string): Promise<unknown>;
};

/**
 * The persistence layer writes every record back right after the start. When a record couldn't be read
 * or moved, that would replace what is stored by the defaults, and sign people out for good. After
 * `markUnread`, only members that change during the run are written, over the stored ones, so that the
 * next start can read the rest.
 */
export function keepUnreadRecord(storage: RecordStorage) {
  let unread = false;
  let defaults: RecordMembers | undefined;
  const changed = new Set<string>();
  let waiting: (() => void)[] = [];

  async function getItem(name: string) {
    try {
      return await storage.getItem(name);
    } catch (error) {
      unread = true;
      logError(error, name);
      throw error;
    }
  }

  async function setItem(name: string, text: string) {
    if (!unread) {
      await storage.setItem(name, text);
      const actions = waiting;
      waiting = [];
      for (const action of actions) action();
      return;
    }
    const members = safeJSONParse<RecordMembers>(text) ?? {};
    if (!defaults) {
      defaults = members;
      return;
    }
    for (const [member, value] of Object.entries(members)) {
      if (value !== defaults[member]) changed.add(member);
    }
    if (changed.size === 0) return;
    const stored = await storage.getItem(name).catch(() => undefined);
    const own = Object.entries(members).filter(([member]) => changed.has(member) || member === '_persist');
    return storage.setItem(
      name,
      JSON.stringify({ ...safeJSONParse<RecordMembers>(stored), ...Object.fromEntries(own) }),
    );
  }

  return {
    storage: { getItem, setItem, removeItem: storage.removeItem },
    markUnread: () => {
      unread = true;
    },
    whenStored: (action: () => void) => {
      waiting.push(action);
    },
  };
}
