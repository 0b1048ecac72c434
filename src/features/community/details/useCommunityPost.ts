import { NetworkStatus } from '@apollo/client';
import { useEffect } from 'react';
import { isNotFound } from '@/data/errors/isNotFound';
import { usePostPrefillData } from '@/domain/community/usePostPrefillData';
import { useGetCommunityPostQuery } from '@/graphql/generated/community';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useOnSessionStateChangeHandler } from '@/state/session/sessionChanges';

/** Loads a question with its replies, page by page. The list that opened it lends its record until then. */
export function useCommunityPost(communityPostId: string) {
  const { getPostPrefillData, setPostPrefillData } = usePostPrefillData();
  const query = useGetCommunityPostQuery({
    variables: { communityPostId },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  // The last answer stays when a refresh fails.
  const answer = (query.data ?? query.previousData)?.communityPostDetails;
  const prefill = getPostPrefillData();
  const parentPost = answer?.post ?? (prefill?.id === communityPostId ? prefill : undefined);
  const replies = answer?.replies ?? [];
  const pageCursor = answer?.pageCursor || undefined;
  const refreshing = query.networkStatus === NetworkStatus.refetch;

  useEffect(() => () => setPostPrefillData(), [setPostPrefillData]);
  useOnSessionStateChangeHandler({
    handler: () => void query.refetch().catch(() => undefined),
    skip: query.loading,
  });

  const loadMore = useStableCallback(async () => {
    if (pageCursor) await query.fetchMore({ variables: { communityPostId, pageCursor } });
  });

  return {
    parentPost,
    replies,
    pageCursor,
    refreshing,
    /** Error because of which question or replies are missing. A failed refresh takes nothing away. */
    error: answer ? undefined : query.error,
    isGone: isNotFound(query.error),
    isLoading: query.loading && !answer && parentPost?.replyCount !== 0,
    refetch: query.refetch,
    loadMore,
  };
}
