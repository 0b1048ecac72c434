import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { orderSearchParams } from '@/data/searchParams';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import { useDocumentQuery } from '@/graphql/hooks';
import type { SearchParams } from './searchParams';
import type { FeedModule, FeedTile } from './tiles';
import { useModularFeedNetworkStatus } from './useModularFeedNetworkStatus';

export type FeedAnswer = FeedAnswerFragment & {
  looseTiles: readonly FeedTile[] | null;
  modules?: readonly FeedModule[] | null;
};

/** A query for a feed. A vertical's own root field is aliased to `modularFeed`. */
export type FeedDocument = TypedDocumentNode<{ modularFeed: FeedAnswer | null }, { input: ModularFeedInput }>;

interface FeedQueryOptions {
  document?: FeedDocument;
  skip?: boolean;
  searchParams: SearchParams;
  userSearchId?: string;
  /** A new one loads the same search again. */
  refreshToken?: string;
}

/** A search that differs in nothing else is the same one: its tiles stay until the next answer. */
const CIRCUMSTANCES = ['lat', 'lon', 'zipcode', 'view_click_origin'];

const subjectOf = ({ searchParams }: ModularFeedInput) =>
  JSON.stringify(searchParams?.filter(({ key }) => !CIRCUMSTANCES.includes(key)));

/** Asks for a feed, page by page. */
export function useFeedQuery({
  document = GetModularFeedDocument,
  skip = false,
  searchParams,
  userSearchId,
  refreshToken,
}: FeedQueryOptions) {
  const input: ModularFeedInput = { searchParams: orderSearchParams(searchParams) };
  const headers = userSearchId ? { [HEADER_USER_SEARCH_ID]: userSearchId } : undefined;
  const result = useDocumentQuery(document, {
    variables: { input },
    skip,
    context: { headers },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const status = useModularFeedNetworkStatus(result);
  const answer = result.data?.modularFeed ?? undefined;
  const cursor = answer?.pageCursor || undefined;

  const subject = subjectOf(input);
  const [last, setLast] = useState<{ answer: FeedAnswer; subject: string }>();
  if (answer && last?.answer !== answer) setLast({ answer, subject });
  const shown = answer ?? (last?.subject === subject ? last.answer : undefined);

  const runningPage = useRef<AbortController>(undefined);
  const [failedPage, setFailedPage] = useState<{ cursor: string; error: Error }>();

  async function loadMore() {
    if (!cursor || result.loading || runningPage.current) return;
    const page = new AbortController();
    runningPage.current = page;
    setFailedPage(undefined);
    try {
      await result.fetchMore({
        variables: { input: { ...input, pageCursor: cursor } },
        context: { headers, queryDeduplication: false, fetchOptions: { signal: page.signal } },
      });
    } catch (error) {
      if (page.signal.aborted) return;
      setFailedPage({ cursor, error: error instanceof Error ? error : new Error(String(error)) });
      throw error;
    } finally {
      if (runningPage.current === page) runningPage.current = undefined;
    }
  }

  async function refetch() {
    // A page of the old list would otherwise be added to the new one.
    runningPage.current?.abort();
    runningPage.current = undefined;
    setFailedPage(undefined);
    return result.refetch();
  }

  const reload = useEffectEvent(() => void refetch().catch(() => undefined));
  const question = JSON.stringify(input);
  const asked = useRef({ refreshToken, question });
  useEffect(() => {
    const before = asked.current;
    asked.current = { refreshToken, question };
    // Another question is asked anyway.
    if (before.refreshToken !== refreshToken && before.question === question) reload();
  }, [refreshToken, question]);

  const pageError = failedPage?.cursor === cursor ? failedPage?.error : undefined;
  return {
    answer: shown,
    /** Filters and category stay in sight until the next answer, whatever is searched for. */
    lastAnswer: answer ?? last?.answer,
    loading: status.loading,
    initialLoad: status.initialLoad && !shown,
    refreshing: status.refreshing || (status.initialLoad && Boolean(shown)),
    error: result.error ?? pageError,
    hasPageFailed: pageError !== undefined,
    isEndOfFeedReached: Boolean(answer) && !cursor,
    refetch,
    loadMore,
  };
}
