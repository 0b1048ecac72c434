import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '@/platform/debugLog';

interface Page {
  /** Where the list ended when the page was asked for: once there are other rows, it is past. */
  end: string;
  state: 'loading' | 'lost' | 'settled';
}

interface NextPageOptions {
  load: (() => Promise<unknown>) | undefined;
  /** Where the list ends: changes with its rows. */
  end: string;
  /** More rows follow. Lists that don't know ask only when people come to their end. */
  hasMore: boolean | undefined;
  refreshing: boolean;
  /** A list without rows has no end that people could come to: it goes on by itself while more follows. */
  isEmpty: boolean;
}

/**
 * Rows may be drawn a moment after their page was answered. If none come, the next page is asked for after this pause,
 * and after twice as long each further time.
 */
const PAUSE = 100;

/**
 * The page that follows the end of a list. Lists tell once that people have come to their end, which may be while they
 * load, refresh or have lost a page. So it is kept, and the page is asked for whenever people are there, more follows and
 * nothing else is under way. One that gets lost waits until somebody scrolls back to the end, refreshes the list or
 * presses "Retry".
 */
export function useNextPage({ load, end, hasMore = false, refreshing, isEmpty }: NextPageOptions) {
  const [reachedEnd, setReachedEnd] = useState<string>();
  const [page, setPage] = useState<Page>();
  // What was asked for before a refresh belongs to the list that this replaces.
  if (refreshing && page) setPage(undefined);
  const current = page?.end === end ? page : undefined;
  const hasScrolled = useRef(false);
  const fruitless = useRef({ end, count: 0 });

  const ask = useEffectEvent(async () => {
    const asked: Page = { end, state: 'loading' };
    const settle = (state: Page['state']) =>
      setPage((latest) => (latest === asked ? { end, state } : latest));
    setPage(asked);
    try {
      await load?.();
    } catch (error) {
      hasScrolled.current = false;
      logError(error, 'next page of a list');
      return settle('lost');
    }
    const count = fruitless.current.end === end ? fruitless.current.count : 0;
    fruitless.current = { end, count: count + 1 };
    await new Promise((resolve) => setTimeout(resolve, PAUSE * 2 ** count));
    settle('settled');
  });
  const isAtEnd = reachedEnd === end || (isEmpty && hasMore);
  const isFree = !current || (current.state === 'settled' && hasMore);
  const isDue = load !== undefined && isAtEnd && isFree && !refreshing;
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue, end, page]);

  return {
    isLoading: current?.state === 'loading',
    isLost: current?.state === 'lost',
    retry: () => {
      setReachedEnd(end);
      setPage(undefined);
    },
    onScrolled: () => {
      hasScrolled.current = true;
    },
    onEndReached: () => {
      setReachedEnd(end);
      if (current?.state === 'settled' || (current?.state === 'lost' && hasScrolled.current)) {
        setPage(undefined);
      }
    },
  };
}
