import { useSharedList } from '@/frame/useSharedList';
import { FetchBlockedUsersDocument, type FetchBlockedUsersQueryVariables } from '@/graphql/generated/account';

const variables: FetchBlockedUsersQueryVariables = {};

/** The people whom the user has blocked, page by page, the latest first. */
export function useBlockedUsersList() {
  const { data, hasNextPage, ...list } = useSharedList(FetchBlockedUsersDocument, {
    variables,
    nextPage: ({ fetchBlockedUsers }) => {
      const nextPageCursor = fetchBlockedUsers?.nextPageCursor;
      return nextPageCursor ? { input: { nextPageCursor } } : undefined;
    },
  });
  return {
    ...list,
    /** Blocked users, undefined until the first answer. */
    blockedUsers: data && (data.fetchBlockedUsers?.blockedUsers ?? []),
    isEndOfListReached: !hasNextPage,
  };
}

export type BlockedUser = NonNullable<ReturnType<typeof useBlockedUsersList>['blockedUsers']>[number];
