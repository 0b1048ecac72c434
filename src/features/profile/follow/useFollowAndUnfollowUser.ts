import type { ApolloCache } from '@apollo/client';
import { markAccountAsStale } from '@/domain/account/accountRefresh';
import { useFollowUserMutation, useUnfollowUserMutation } from '@/graphql/generated/follows';
import { writeFollowState } from './writeFollowState';

/** Following and unfollowing reject when the server refuses, and all that is shown stays as it was. */
export function useFollowAndUnfollowUser(userId: string | number) {
  const remember = (isFollowed: boolean) => ({
    update: (cache: ApolloCache) => {
      writeFollowState(cache, userId, isFollowed);
      markAccountAsStale();
    },
  });
  const [followUser, following] = useFollowUserMutation(remember(true));
  const [unfollowUser, unfollowing] = useUnfollowUserMutation(remember(false));
  return { followUser, unfollowUser, loading: following.loading || unfollowing.loading };
}
