import { type RefObject, useEffect, useRef, useState } from 'react';
import type { FastListRef } from '@/kit/core/list/FastList';
import type { PostRow } from './buildPostRows';

interface ScrollToReplyOptions {
  list: RefObject<FastListRef<PostRow> | null>;
  rows: readonly PostRow[];
  /** The reply that a link leads to, or the last one sent from here. */
  targetId?: string;
  pageCursor?: string;
  loadMore: () => Promise<void>;
}

/** Brings one reply into sight, and loads further pages until it is there. */
export function useScrollToReply({ list, rows, targetId, pageCursor, loadMore }: ScrollToReplyOptions) {
  const [isReady, setListReady] = useState(false);
  const foundAt = rows.findIndex(({ id }) => id === targetId);
  const isMissing = targetId !== undefined && foundAt < 0;

  useEffect(() => {
    if (isMissing && pageCursor) loadMore().catch(() => undefined);
  }, [isMissing, pageCursor, loadMore]);

  // Pages that arrive later push a new reply further down: it is followed. Others are shown once.
  const isLocal = rows.some((row) => row.type === 'reply' && row.isLocalOnly && row.id === targetId);
  const shown = useRef<string>(undefined);
  useEffect(() => {
    if (!isReady || foundAt < 0 || shown.current === targetId) return;
    if (!isLocal) shown.current = targetId;
    list.current?.scrollToIndex({ index: foundAt, animated: true });
  }, [isReady, foundAt, targetId, isLocal, list]);

  return { setListReady: () => setListReady(true) };
}
