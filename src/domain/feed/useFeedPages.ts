import { toErrorLike } from '@apollo/client/errors';
import { useRef, useState } from 'react';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { joinPages } from './joinPages';
import type { FeedAnswer } from './useFeedQuery';

/** The list of tiles on show. */
interface FeedList {
  /** The input of the list's first page, with which its later pages are asked for too. */
  input: ModularFeedInput;
  firstPage: FeedAnswer;
  /** Further pages: each new list has its own array, by which a late page finds out that its list is gone. */
  further: readonly FeedAnswer[];
  /** The error that has left the next page missing. */
  error?: Error;
  /** Reloading: the further pages outlast the first one, until they have been loaded anew as well. */
  isReloading?: boolean;
  /** Outdated: what was asked for instead couldn't be loaded. */
  isOutdated?: boolean;
}

interface FeedPagesOptions {
  input: ModularFeedInput;
  firstPage: FeedAnswer | undefined;
  loading: boolean;
  /** The last request for a first page has failed. */
  hasFailed: boolean;
  askForPage: (input: ModularFeedInput) => Promise<FeedAnswer>;
}

/** Circumstances of a search: if only they differ, its tiles stay until the next answer. */
const CIRCUMSTANCES = ['lat', 'lon', 'zipcode', 'view_click_origin'];

const subjectOf = ({ searchParams }: ModularFeedInput) =>
  JSON.stringify(searchParams?.filter(({ key }) => !CIRCUMSTANCES.includes(key)));

const questionOf = (input: ModularFeedInput) => JSON.stringify(input);

const tilesOf = ({ looseTiles }: FeedAnswer) => looseTiles?.map(({ tileId }) => tileId).join();

/**
 * A feed that grows by a page at a time, and begins anew whenever its first page has been loaded, here or by another
 * feed of the same search. The further pages are kept here: the client's cache would go through all tiles again for each of them.
 */
export function useFeedPages({ input, firstPage, loading, hasFailed, askForPage }: FeedPagesOptions) {
  const [list, setList] = useState<FeedList>();
  const [wasLoading, setWasLoading] = useState(true);
  if (wasLoading !== loading) setWasLoading(loading);
  if (firstPage && !loading) {
    if (wasLoading || !list || tilesOf(list.firstPage) !== tilesOf(firstPage)) {
      const isSameList = list?.isReloading && subjectOf(list.input) === subjectOf(input);
      setList({ further: [], ...(isSameList && list), input, firstPage, isOutdated: false });
    } else if (list.firstPage !== firstPage) {
      // Same pages: only what the tiles say has changed.
      setList({ ...list, firstPage });
    }
  } else if (
    hasFailed &&
    !loading &&
    list &&
    !list.isOutdated &&
    questionOf(list.input) !== questionOf(input)
  ) {
    setList({ ...list, isOutdated: true });
  }

  const last = list && joinPages(list.firstPage, list.further);
  const isShown = list && !list.isOutdated && subjectOf(list.input) === subjectOf(input);
  const answer = isShown ? last : undefined;
  const running = useRef<FeedList['further']>(undefined);

  const loadMore = useStableCallback(async () => {
    if (loading || !list || !answer?.pageCursor || running.current === list.further) return;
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

  /** Reload: as many pages as there are, while those stay, so that people keep their place in the list. */
  const reload = useStableCallback(async (loadFirstPage: () => Promise<FeedAnswer | undefined>) => {
    // Further pages in a new array, so that a page still on its way doesn't join them.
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
      // Failed reloads: the first page tells of its failure itself, the next scroll asks for later ones.
    }
    if (running.current === further) running.current = undefined;
    setList((current) =>
      current?.further === further ? { ...current, further: pages, isReloading: false } : current,
    );
  });

  return {
    answer,
    /** Last answer: filters and category stay in sight until the next one, whatever is searched for. */
    lastAnswer: last,
    pageError: answer && list?.error,
    isReloading: list?.isReloading ?? false,
    pageCount: list ? list.further.length + 1 : 0,
    isEndOfFeedReached: Boolean(answer) && !answer?.pageCursor,
    loadMore,
    reload,
  };
}
