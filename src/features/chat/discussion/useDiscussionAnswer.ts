import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { GetChatDiscussionDocument, useGetChatDiscussionQuery } from '@/graphql/generated/chat';
import type { ChatDiscussionInput } from '@/graphql/generated/schema';
import { useQueuedRun } from '@/kit/core/hooks/useQueuedRun';
import { evictCachedDiscussion } from './evictCachedDiscussion';
import { isUnavailableDiscussion } from './isUnavailableDiscussion';

const PAGE = 20;

/**
 * The conversation as the cache holds it, and how it is renewed and grows. A failed reload takes nothing away that is
 * shown; only what the reader may no longer see disappears.
 */
export function useDiscussionAnswer(input: ChatDiscussionInput) {
  const client = useApolloClient();
  const variables = { input };
  const { data, previousData } = useGetChatDiscussionQuery({ variables, fetchPolicy: 'cache-only' });
  const [error, setError] = useState<unknown>();
  const [refetching, setRefetching] = useState(false);
  const [loadingMore, setLoadingMore] = useState(false);
  const [firstMessageId, setFirstMessageId] = useState<string>();
  const waiting = useRef<(() => void)[]>([]);

  const load = useQueuedRun(async () => {
    const answered = waiting.current.splice(0);
    try {
      await client.query({
        query: GetChatDiscussionDocument,
        variables,
        fetchPolicy: 'network-only',
        // Requests aren't shared: another screen's may have been answered too early.
        context: { queryDeduplication: false },
      });
      setError(undefined);
      for (const callback of answered) callback();
    } catch (failure) {
      waiting.current.unshift(...answered);
      setError(failure);
      if (isUnavailableDiscussion(failure)) evictCachedDiscussion(client.cache, input);
    }
  });

  async function onRefetch(silent = false, onDone?: () => void) {
    if (onDone) waiting.current.push(onDone);
    if (!silent) {
      setError(undefined);
      setRefetching(true);
    }
    await load();
    if (!silent) setRefetching(false);
  }

  // Another answer about the same listing or person can leave gaps in what the cache holds.
  const isIncomplete = !data && previousData !== undefined && !error;
  const fill = useEffectEvent(() => {
    load();
  });
  useEffect(() => {
    if (isIncomplete) fill();
  }, [isIncomplete]);
  const answer = (isIncomplete ? previousData : data)?.chatDiscussion ?? undefined;

  const messages = answer?.discussion?.messages ?? [];
  const oldest = messages.at(-1)?.id;
  const hasMore = messages.length >= PAGE && oldest !== firstMessageId;

  async function onLoadMore() {
    if (!hasMore || loadingMore) return;
    setLoadingMore(true);
    try {
      const request = {
        query: GetChatDiscussionDocument,
        variables: { input: { ...input, before: oldest } },
      };
      const { data: page } = await client.query({ ...request, fetchPolicy: 'no-cache' });
      const older = page?.chatDiscussion?.discussion?.messages ?? [];
      if (page) client.cache.writeQuery({ ...request, data: page });
      if (older.length < PAGE) setFirstMessageId(older.at(-1)?.id ?? oldest);
    } finally {
      setLoadingMore(false);
    }
  }

  return {
    answer,
    error: answer ? undefined : error,
    loading: !answer && !error,
    refetching: refetching && answer !== undefined,
    loadingMore,
    hasMore,
    onRefetch,
    onLoadMore,
  };
}
