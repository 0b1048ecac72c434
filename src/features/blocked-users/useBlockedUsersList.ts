import { useSharedList } from '@/frame/useSharedList';
import { FetchBlockedUsersDocument, type FetchBlockedUsersQueryVariables } from '@/graphql/generated/account';

const variables: FetchBlockedUsersQueryVariables = {};

/** The people whom the user has blocked, page by page, the latest first. */
export function useBlockedUsersList() {
  const { data, loadMore, ...list } = useSharedList(FetchBlockedUsersDocument, { variables });
  const { blockedUsers, nextPageCursor } = data?.fetchBlockedUsers ?? {};
  return {
    ...list,
    /** Unknown until the first answer. */
    blockedUsers: data && (blockedUsers ?? []),
    isEndOfListReached: !nextPageCursor,
    loadMore: () => {
      if (nextPageCursor) loadMore({ input: { nextPageCursor } });
    },
  };
}

export type BlockedUser = NonNullable<ReturnType<typeof useBlockedUsersList>['blockedUsers']>[number];
