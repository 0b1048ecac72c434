import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { GetInboxAlertsDocument, useGetInboxAlertsQuery } from '@/graphql/generated/inbox';
import type { AlertType, InboxAlertsInput } from '@/graphql/generated/schema';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useIsLoggedIn } from '@/state/session/session';
import type { InboxDisplayOptions } from './useInboxDisplayOptions';

export type InboxFilters = InboxAlertsInput['filters'];

/**
 * One list of the inbox: what the cache holds at once, and the server's answer as soon as it is there. A failed
 * reload takes nothing away that is shown.
 */
export function useInboxDataHandler(
  type: AlertType,
  filters: InboxFilters,
  options: InboxDisplayOptions | undefined,
) {
  const client = useApolloClient();
  const isLoggedIn = useIsLoggedIn();
  const skip = !isLoggedIn || !options;
  const groupOptionKey = options?.groupOption;
  const input: InboxAlertsInput = {
    type,
    groupOptionKey,
    // Groups stand in an order of their own.
    sortOptionKey: groupOptionKey ? undefined : options?.sortOption,
    filters,
  };
  const variables = { input };
  const { data, previousData } = useGetInboxAlertsQuery({ variables, skip, fetchPolicy: 'cache-only' });
  const [error, setError] = useState<unknown>();
  const [hasLoaded, setHasLoaded] = useState(false);

  function settle(failure?: unknown) {
    setError(failure);
    setHasLoaded(true);
  }

  const load = useQueuedRun(async () => {
    if (skip) return;
    await client
      .query({
        query: GetInboxAlertsDocument,
        variables,
        fetchPolicy: 'network-only',
        context: {
          // Another request for the same may have been answered too early.
          queryDeduplication: false,
          httpOptions: { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true },
        },
      })
      .catch((failure) => {
        LdAnalyticsDebug.logError(failure, 'GetInboxAlerts');
        settle(failure);
        throw failure;
      });
    settle();
  });
  /** Rejects if it fails. It never changes, as effects depend on it. */
  const refetchInbox = useStableCallback(load);

  const question = JSON.stringify(input);
  const ask = useEffectEvent(() => void load().catch(() => undefined));
  useEffect(() => {
    if (!skip) ask();
  }, [skip, question]);

  return {
    // Sorted or grouped anew, the list stays in sight until the answer.
    data: data ?? (error ? undefined : previousData),
    error,
    hasLoaded,
    refetchInbox,
  };
}
