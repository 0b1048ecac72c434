import { useSharedList } from '@/frame/useSharedList';
import {
  USERS_FOLLOWERS,
  USERS_FOLLOWING,
  type UserFollowersPagedQueryVariables,
} from '@/graphql/generated/follows';

type Page = { nextPageCursor: string | null } | null | undefined;

const isKnown = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

/** The people who follow somebody, page by page. */
export function useFollowerUsers(userId: string) {
  const variables: UserFollowersPagedQueryVariables = { userId };
  const list = useSharedList(USERS_FOLLOWERS, { variables });
  const page = list.data?.userFollowersPaged;
  const people = page?.relationships?.map(({ followingUser }) => followingUser).filter(isKnown);
  return describe(list, page, people);
}

/** The people whom somebody follows, page by page. */
export function useFollowingUsers(userId: string) {
  const variables: UserFollowersPagedQueryVariables = { userId };
  const list = useSharedList(USERS_FOLLOWING, { variables });
  const page = list.data?.userFollowingsPaged;
  const people = page?.relationships?.map(({ followsUser }) => followsUser).filter(isKnown);
  return describe(list, page, people);
}

type SharedList = Pick<
  ReturnType<typeof useSharedList<object, UserFollowersPagedQueryVariables>>,
  'error' | 'refetch' | 'refresh' | 'loadMore' | 'isLoadingMore'
>;

const describe = <Person>({ loadMore, ...list }: SharedList, page: Page, people: Person[] | undefined) => ({
  ...list,
  people,
  loadMore: () => {
    if (page?.nextPageCursor) loadMore({ nextPageCursor: page.nextPageCursor });
  },
});

export type FollowList = ReturnType<typeof useFollowerUsers>;
