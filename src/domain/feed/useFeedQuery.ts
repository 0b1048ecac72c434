import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { HEADER_USER_SEARCH_ID } from '@/config/headers/names';
import { orderSearchParams } from '@/data/searchParams';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import type { FeedAnswerFragment } from '@/graphql/generated/feed-answer';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import { useDocumentQuery } from '@/graphql/hooks';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { selectShouldFetchFeedDebugInformation } from '@/state/slices/feedDebug';
import { useAppSelector } from '@/state/store';
import type { FeedDebugInformation } from './debug/FeedDebugInformation';
import { hasFeedDebugTools } from './debug/FeedDebugTools';
import type { SearchParams } from './searchParams';
import type { FeedModule, FeedTile } from './tiles';
import { useAnswerAhead } from './useAnswerAhead';
import { useFeedPages } from './useFeedPages';
import { useModularFeedNetworkStatus } from './useModularFeedNetworkStatus';

export type FeedAnswer = FeedAnswerFragment & {
  looseTiles: readonly FeedTile[] | null;
  modules?: readonly FeedModule[] | null;
  debugInformation?: FeedDebugInformation | null;
};

/** A query for a feed. A vertical's own root field is aliased to `modularFeed`. */
export type FeedDocument = TypedDocumentNode<
  { modularFeed: FeedAnswer | null },
  { input: ModularFeedInput; withDebugInformation?: boolean }
>;

interface FeedQueryOptions {
  document?: FeedDocument;
  skip?: boolean;
  searchParams: SearchParams;
  userSearchId?: string;
  /** Refresh token: a new one loads the same search again. */
  refreshToken?: string;
}

/** Asks for a feed, page by page. */
export function useFeedQuery({
  document = GetModularFeedDocument,
  skip = false,
  searchParams,
  userSearchId,
  refreshToken,
}: FeedQueryOptions) {
  const client = useApolloClient();
  const input: ModularFeedInput = { searchParams: orderSearchParams(searchParams) };
  const context = { headers: userSearchId ? { [HEADER_USER_SEARCH_ID]: userSearchId } : undefined };
  const isDebugged = useAppSelector(selectShouldFetchFeedDebugInformation) && hasFeedDebugTools;
  const debugging = isDebugged && document === GetModularFeedDocument ? { withDebugInformation: true } : {};
  const isAnswered = useAnswerAhead(input);
  const result = useDocumentQuery(document, {
    variables: { input, ...debugging },
    skip,
    context,
    fetchPolicy: isAnswered ? 'cache-first' : 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const status = useModularFeedNetworkStatus(result);
  const {
    answer,
    pageError,
    isReloading,
    reload: reloadPages,
    ...paging
  } = useFeedPages({
    input,
    firstPage: result.data?.modularFeed ?? undefined,
    loading: status.loading,
    hasFailed: result.error !== undefined,
    askForPage: async (pageInput) => {
      const variables = { input: pageInput, ...debugging };
      const { data } = await client.query({
        query: document,
        variables,
        context: { ...context, afterPaint: true },
        fetchPolicy: 'no-cache',
      });
      if (!data?.modularFeed) throw new Error('A page of the feed was answered without content');
      return data.modularFeed;
    },
  });

  const refetch = useStableCallback(() => result.refetch());
  const reload = useEffectEvent(() => void refetch().catch(() => undefined));
  const question = JSON.stringify(input);
  const asked = useRef({ refreshToken, question });
  useEffect(() => {
    const before = asked.current;
    asked.current = { refreshToken, question };
    // Refresh token: when the question has changed as well, the query itself asks again.
    if (before.refreshToken !== refreshToken && before.question === question) reload();
  }, [refreshToken, question]);

  return {
    ...paging,
    answer,
    loading: status.loading,
    initialLoad: status.initialLoad && !answer,
    refreshing: status.refreshing || (status.initialLoad && Boolean(answer)),
    beginsAnew: status.loading && !isReloading,
    error: result.error ?? pageError,
    refetch,
    reloadPages: () => reloadPages(async () => (await refetch()).data?.modularFeed ?? undefined),
  };
}
