import type { Rank } from './findListings';

/**
 * Names the last entry of a page by its rank. The next page begins behind that rank, so nothing is repeated or left
 * out when listings come and go in between.
 */
export interface Cursor {
  after: Rank;
  /** All pages of a search count as one session. */
  sessionId: string;
  /** Items that the first page has shown outside the row, in a module. */
  shown: readonly number[];
}

export const writeCursor = (cursor: Cursor) => Buffer.from(JSON.stringify(cursor)).toString('base64url');

export function readCursor(text: string): Cursor | undefined {
  try {
    const { after, sessionId, shown } = JSON.parse(Buffer.from(text, 'base64url').toString());
    const areNumbers = [after, shown].every((list) => Array.isArray(list) && list.every(Number.isFinite));
    return areNumbers && typeof sessionId === 'string' ? { after, sessionId, shown } : undefined;
  } catch {
    return undefined;
  }
}
