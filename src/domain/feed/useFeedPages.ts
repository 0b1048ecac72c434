import { toErrorLike } from '@apollo/client/errors';
import { useRef, useState } from 'react';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { joinPages } from './joinPages';
import type { FeedAnswer } from './useFeedQuery';

/** The list on show. */
interface FeedList {
  /** What it was asked with, and what its later pages are asked with. */
  input: ModularFeedInput;
  firstPage: FeedAnswer;
  /** Each new list has an array of its own, by which a late page finds out that its list is gone. */
  further: readonly FeedAnswer[];
  /** Why the next page is missing. */
  error?: Error;
  /** The further pages outlast the first one, until they have been loaded anew as well. */
  isReloading?: boolean;
}

interface FeedPagesOptions {
  input: ModularFeedInput;
  firstPage: FeedAnswer | undefined;
  loading: boolean;
  askForPage: (input: ModularFeedInput) => Promise<FeedAnswer>;
}

/** A search that differs in nothing else is the same one: its tiles stay until the next answer. */
const CIRCUMSTANCES = ['lat', 'lon', 'zipcode', 'view_click_origin'];

const subjectOf = ({ searchParams }: ModularFeedInput) =>
  JSON.stringify(searchParams?.filter(({ key }) => !CIRCUMSTANCES.includes(key)));

const tilesOf = ({ looseTiles }: FeedAnswer) => looseTiles?.map(({ tileId }) => tileId).join();

/**
 * A feed that grows by a page at a time, and begins anew whenever its first page has been loaded, here or by another
 * feed of the same search. The further pages are kept here: the client's cache would go through all tiles again for each of them.
 */
export function useFeedPages({ input, firstPage, loading, askForPage }: FeedPagesOptions) {
  const [list, setList] = useState<FeedList>();
  const [wasLoading, setWasLoading] = useState(true);
  if (wasLoading !== loading) setWasLoading(loading);
  if (firstPage && !loading) {
    if (wasLoading || !list || tilesOf(list.firstPage) !== tilesOf(firstPage)) {
      const isSameList = list?.isReloading && subjectOf(list.input) === subjectOf(input);
      setList({ further: [], ...(isSameList && list), input, firstPage });
    } else if (list.firstPage !== firstPage) {
      // Only what the tiles say has changed.
      setList({ ...list, firstPage });
    }
  }

  const last = list && joinPages(list.firstPage, list.further);
  const answer = list && subjectOf(list.input) === subjectOf(input) ? last : undefined;
  const running = useRef<FeedList['further']>(undefined);

  const loadMore = useStableCallback(async () => {
    if (!list || !answer?.pageCursor || running.current === list.further) return;
    const { further } = list;
    const change = (changes: Partial<FeedList>) =>
      setList((current) => (current?.further === further ? { ...current, ...changes } : current));
    running.current = further;
    change({ error: undefined });
    try {
      const page = await askForPage({ ...list.input, pageCursor: answer.pageCursor });
      change({ further: [...further, page] });
    } catch (error) {
      change({ error: toErrorLike(error) });
      throw error;
    } finally {
      if (running.current === further) running.current = undefined;
    }
  });

  /** Loads as many pages as there are, while those stay: people keep their place in the list. */
  const reload = useStableCallback(async (loadFirstPage: () => Promise<FeedAnswer | undefined>) => {
    // An array of its own, so that a page still on its way doesn't join them.
    const further = [...(list?.further ?? [])];
    running.current = further;
    setList((current) => current && { ...current, further, isReloading: true });
    let pages = further;
    try {
      let page = await loadFirstPage();
      pages = [];
      while (pages.length < further.length && page?.pageCursor) {
        page = await askForPage({ ...input, pageCursor: page.pageCursor });
        pages.push(page);
      }
    } catch {
      // The first page tells of its failure itself, and those after it are asked for by the next scroll.
    }
    if (running.current === further) running.current = undefined;
    setList((current) =>
      current?.further === further ? { ...current, further: pages, isReloading: false } : current,
    );
  });

  return {
    answer,
    /** Filters and category stay in sight until the next answer, whatever is searched for. */
    lastAnswer: last,
    pageError: answer && list?.error,
    pageCount: list ? list.further.length + 1 : 0,
    isEndOfFeedReached: Boolean(answer) && !answer?.pageCursor,
    loadMore,
    reload,
  };
}
