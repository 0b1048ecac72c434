import { useSharedList } from '@/frame/useSharedList';
import {
  USERS_FOLLOWERS,
  USERS_FOLLOWING,
  type UserFollowersPagedQueryVariables,
} from '@/graphql/generated/follows';

type Page = { nextPageCursor: string | null } | null;

const isKnown = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

const after = (page: Page) => (page?.nextPageCursor ? { nextPageCursor: page.nextPageCursor } : undefined);

/** The people who follow somebody, page by page. */
export function useFollowerUsers(userId: string) {
  const variables: UserFollowersPagedQueryVariables = { userId };
  const { data, ...list } = useSharedList(USERS_FOLLOWERS, {
    variables,
    nextPage: ({ userFollowersPaged }) => after(userFollowersPaged),
  });
  const relationships = data?.userFollowersPaged?.relationships;
  return { ...list, people: relationships?.map(({ followingUser }) => followingUser).filter(isKnown) };
}

/** The people whom somebody follows, page by page. */
export function useFollowingUsers(userId: string) {
  const variables: UserFollowersPagedQueryVariables = { userId };
  const { data, ...list } = useSharedList(USERS_FOLLOWING, {
    variables,
    nextPage: ({ userFollowingsPaged }) => after(userFollowingsPaged),
  });
  const relationships = data?.userFollowingsPaged?.relationships;
  return { ...list, people: relationships?.map(({ followsUser }) => followsUser).filter(isKnown) };
}

export type FollowList = ReturnType<typeof useFollowerUsers>;
