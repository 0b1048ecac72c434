import { useRef, useState } from 'react';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { joinPages } from './joinPages';
import type { FeedAnswer } from './useFeedQuery';

interface FurtherPages {
  /** The page that they follow on. */
  first: string;
  answers: FeedAnswer[];
  /** Why the next one is missing. */
  error?: Error;
}

const none: FeedAnswer[] = [];

/** By content: the client hands out the same page as another record once it is asked for again. */
const identify = (page: FeedAnswer | undefined) =>
  [page?.pageCursor, ...(page?.looseTiles ?? []).map(({ tileId }) => tileId)].join();

/**
 * A feed that grows by a page at a time. The pages are kept here: the client's cache would go through all tiles
 * again for each of them. A new first page starts without any.
 */
export function useFurtherPages(
  firstPage: FeedAnswer | undefined,
  askForPage: (pageCursor: string) => Promise<FeedAnswer>,
) {
  const first = identify(firstPage);
  const [pages, setPages] = useState<FurtherPages>();
  const { answers, error } = pages?.first === first ? pages : { answers: none, error: undefined };
  const answer = firstPage && joinPages(firstPage, answers);
  const cursor = answer?.pageCursor || undefined;
  const running = useRef<string>(undefined);

  const loadMore = useStableCallback(async () => {
    if (!cursor || running.current === first) return;
    running.current = first;
    // By the time the page is there, another first one may have pages of its own.
    const settle = (settled: Omit<FurtherPages, 'first'>) => {
      if (running.current === first) running.current = undefined;
      setPages((current) => (current && current.first !== first ? current : { first, ...settled }));
    };
    if (error) setPages({ first, answers });
    await askForPage(cursor).then(
      (page) => settle({ answers: [...answers, page] }),
      (reason) => {
        settle({ answers, error: reason });
        return Promise.reject(reason);
      },
    );
  });

  return { answer, pageError: error, isEndOfFeedReached: Boolean(answer) && !cursor, loadMore };
}
