import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { orderSearchParams } from '@/data/searchParams';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { useProvideFeed } from '../FeedContext';

/** The answer of the mutation that creates the alert, or of the one that deletes it. */
interface Answer {
  data?: { createSearchAlert?: string | null; deleteSearchAlert?: string | null } | null;
}

/** Search alert in the cache: the surrounding feed learns from its answer there whether it has one. */
export function useUpdateSearchAlertInCachedFeed() {
  const client = useApolloClient();
  const { searchParams } = useProvideFeed();
  const query = {
    query: GetModularFeedDocument,
    variables: { input: { searchParams: orderSearchParams(searchParams) } },
  };
  return {
    /** The alert's id as the last answer says, also before the feed is drawn with it. */
    readAlertId: () => client.cache.readQuery(query)?.modularFeed?.searchAlert?.alertId ?? undefined,

    cacheUpdater:
      (isRemoved: boolean, alertCount: number) =>
      (cache: ApolloCache, { data }: Answer = {}) => {
        const alertId = isRemoved ? null : (data?.createSearchAlert ?? null);
        // Refused alerts: an answer without an id has changed nothing.
        if (!isRemoved && !alertId) return;
        cache.updateQuery({ ...query, overwrite: true }, (answer) =>
          answer?.modularFeed
            ? {
                ...answer,
                modularFeed: {
                  ...answer.modularFeed,
                  searchAlert: { __typename: 'FeedSearchAlert' as const, alertId, alertCount },
                },
              }
            : undefined,
        );
      },
  };
}
