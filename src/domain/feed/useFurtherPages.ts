import { useRef, useState } from 'react';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { joinPages } from './joinPages';
import type { FeedAnswer } from './useFeedQuery';

interface FurtherPages {
  /** The tiles that they follow on. */
  first: FeedAnswer['looseTiles'];
  answers: FeedAnswer[];
  /** Why the next one is missing. */
  error?: Error;
}

const none: FeedAnswer[] = [];

/**
 * A feed that grows by a page at a time. The pages are kept here: the client's cache would go through all tiles
 * again for each of them. A new first page starts without any.
 */
export function useFurtherPages(
  firstPage: FeedAnswer | undefined,
  askForPage: (pageCursor: string) => Promise<FeedAnswer>,
) {
  const first = firstPage?.looseTiles ?? null;
  const [pages, setPages] = useState<FurtherPages>();
  const { answers, error } = pages?.first === first ? pages : { answers: none, error: undefined };
  const answer = firstPage && joinPages(firstPage, answers);
  const cursor = answer?.pageCursor || undefined;
  const running = useRef<FurtherPages['first']>(undefined);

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
