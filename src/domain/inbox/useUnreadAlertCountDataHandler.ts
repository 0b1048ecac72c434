import { useApolloClient } from '@apollo/client/react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import {
  GetUnreadAlertCountDocument,
  type GetUnreadAlertCountQuery,
  useGetUnreadAlertCountQuery,
} from '@/graphql/generated/inbox';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { useIsLoggedIn } from '@/state/session/session';

export type UnreadAlertCount = NonNullable<GetUnreadAlertCountQuery['unreadNotificationCount']>;

const httpOptions = { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true };

/** Unread counts: the client's cache is the only place that holds them. */
export function useUnreadAlertCountDataHandler() {
  const client = useApolloClient();
  const isLoggedIn = useIsLoggedIn();
  const { data } = useGetUnreadAlertCountQuery({ skip: !isLoggedIn, context: { httpOptions } });
  const unreadAlertCount = data?.unreadNotificationCount ?? undefined;

  const load = useQueuedRun(async () => {
    try {
      await client.query({
        query: GetUnreadAlertCountDocument,
        fetchPolicy: 'network-only',
        // No deduplication: the answer to an earlier request may be older than the change that made us ask.
        context: { httpOptions, queryDeduplication: false },
      });
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'GetUnreadAlertCount');
    }
  });

  return {
    unreadAlertCount,
    fetchUnreadAlertCount: () => void load(),
    updateUnreadAlertCount(value: UnreadAlertCount) {
      if (!unreadAlertCount) return;
      client.cache.modify({ id: 'ROOT_QUERY', fields: { unreadNotificationCount: () => value } });
    },
  };
}
