import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDocumentQuery } from '@/graphql/hooks';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useAppState } from '@/platform/appState';

interface Options<TVariables> {
  /** Of the first page. */
  variables: TVariables;
  /** While it is unknown what to ask for, or nobody is signed in. */
  skip?: boolean;
  /** While rows must keep their places, as somebody is choosing among them. */
  isPaused?: boolean;
}

const ignoreFailure = () => undefined;

const context = {
  // Another request for the same may have been answered before the change that made us ask.
  queryDeduplication: false,
  httpOptions: { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true },
};

/**
 * A list that others change too, such as the inbox, offers or followers. What the cache holds is there at once; the
 * server is asked each time the screen comes into sight. A failure takes nothing away that is shown.
 */
export function useSharedList<TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  { variables, skip = false, isPaused = false }: Options<TVariables>,
) {
  const client = useApolloClient();
  const query: DocumentNode = document;
  const answer = useDocumentQuery<TData, TVariables>(document, {
    variables,
    skip,
    fetchPolicy: 'cache-only',
  });
  // Sorted or filtered anew, the list stays in sight until the answer.
  const data = answer.data ?? answer.previousData;
  const [error, setError] = useState<unknown>();
  const beginnings = useRef(0);

  const load = useQueuedRun(async () => {
    if (skip) return;
    try {
      await client.query({ query, variables, fetchPolicy: 'network-only', context });
      setError(undefined);
    } catch (failure) {
      setError(failure);
      throw failure;
    } finally {
      beginnings.current += 1;
    }
  });
  const tell = (failure: unknown) => LDCommonNavs.presentError({ error: failure });

  const question = JSON.stringify(variables);
  const asked = useRef<string>(undefined);
  const isFocused = useIsFocused();
  const isWatched = useAppState() === 'active' && isFocused && !isPaused;
  const ask = useEffectEvent(() => {
    const isChanged = asked.current !== question;
    if (skip || !(isWatched || isChanged)) return;
    // Who wanted another order has to hear that the list still has the old one.
    load().catch(isChanged && asked.current && data ? tell : ignoreFailure);
    asked.current = question;
  });
  useEffect(() => ask(), [skip, question, isWatched]);

  const { run: refresh, loading: isRefreshing } = useSingleAction(() =>
    // A list without rows shows the error itself.
    load().catch(data ? tell : ignoreFailure),
  );

  const { run: loadMore, loading: isLoadingMore } = useSingleAction(async (cursor: Partial<TVariables>) => {
    const request = { query, variables: { ...variables, ...cursor } };
    const beginning = beginnings.current;
    const page = await client.query({ ...request, fetchPolicy: 'no-cache' }).catch(ignoreFailure);
    // Entries would be missing between this page and a list that has begun anew meanwhile.
    if (page?.data && beginning === beginnings.current) {
      client.cache.writeQuery({ ...request, data: page.data });
    }
  });

  return {
    data,
    /** Why there is no list. */
    error: data ? undefined : error,
    /** Loads the list again, after a change of one's own for instance. Never rejects, and never changes. */
    refetch: useStableCallback(() => load().catch(ignoreFailure)),
    /** The same for those who ask for it themselves: they see that it runs, and why it fails. */
    refresh,
    isRefreshing,
    /** Appends the page that the given variables ask for. A failed one waits for the next scroll. */
    loadMore,
    isLoadingMore,
  };
}
