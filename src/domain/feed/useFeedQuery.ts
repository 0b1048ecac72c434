import { NetworkStatus, type TypedDocumentNode } from '@apollo/client';
import { useRef, useState } from 'react';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { orderSearchParams } from '@/data/searchParams';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import { useDocumentQuery } from '@/graphql/hooks';
import type { SearchParams } from './searchParams';
import type { FeedModule, FeedTile } from './tiles';

export type FeedAnswer = FeedAnswerFragment & {
  looseTiles: readonly FeedTile[] | null;
  modules?: readonly FeedModule[] | null;
};

/** A query whose answer is a feed. The vertical's root field is aliased to `modularFeed`. */
export type FeedDocument = TypedDocumentNode<{ modularFeed: FeedAnswer | null }, { input: ModularFeedInput }>;

interface FeedQueryOptions {
  document?: FeedDocument;
  skip?: boolean;
  searchParams: SearchParams;
  userSearchId?: string;
}

/** What a feed can change of its circumstances without becoming another one: its tiles stay until the answer. */
const CIRCUMSTANCES = ['lat', 'lon', 'zipcode', 'view_click_origin'];

const subjectOf = (searchParams: SearchParams) =>
  JSON.stringify(orderSearchParams(searchParams).filter(({ key }) => !CIRCUMSTANCES.includes(key)));

/** Asks for a feed, page by page. */
export function useFeedQuery({
  document = GetModularFeedDocument,
  skip = false,
  searchParams,
  userSearchId,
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
  const answer = result.data?.modularFeed ?? undefined;

  const subject = subjectOf(searchParams);
  const [last, setLast] = useState<{ answer: FeedAnswer; subject: string }>();
  if (answer && last?.answer !== answer) setLast({ answer, subject });
  const shown = answer ?? (last?.subject === subject ? last.answer : undefined);

  const cursor = answer?.pageCursor || undefined;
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

  function refetch() {
    // A page of the old list must not be added to the new one.
    runningPage.current?.abort();
    runningPage.current = undefined;
    setFailedPage(undefined);
    return result.refetch();
  }

  const isFirstLoad = [NetworkStatus.loading, NetworkStatus.setVariables].includes(result.networkStatus);
  return {
    answer: shown,
    /** Filters and category stay in sight until the next answer, whatever is searched for. */
    lastAnswer: answer ?? last?.answer,
    loading: result.loading,
    initialLoad: result.loading && isFirstLoad && !shown,
    refreshing: result.networkStatus === NetworkStatus.refetch || (result.loading && isFirstLoad && !!shown),
    error: result.error ?? (failedPage && failedPage.cursor === cursor ? failedPage.error : undefined),
    isEndOfFeedReached: !!answer && !cursor,
    refetch,
    loadMore,
  };
}
