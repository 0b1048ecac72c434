import { createContext, type PropsWithChildren } from 'react';
import {
  type FetchPublicProfileInventoryListingsQuery,
  useFetchPublicProfileInventoryListingsLazyQuery,
} from '@/graphql/generated/profile';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

interface UserListingsContextValue {
  data?: FetchPublicProfileInventoryListingsQuery;
  error?: Error;
  /** Loads the first page, then the next one, as long as there is one. */
  fetchUserListings: () => Promise<void>;
}

export const UserListingsContext = createContext<UserListingsContextValue>({
  fetchUserListings: async () => {},
});

interface UserListingsProviderProps extends PropsWithChildren {
  userId: string;
}

/** Items that somebody sells, loaded once a reader asks for them. */
export function UserListingsProvider({ userId, children }: UserListingsProviderProps) {
  const [fetchFirstPage, { data, error, fetchMore }] = useFetchPublicProfileInventoryListingsLazyQuery({
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const pageCursor = data?.userListings?.pageCursor;

  const { run: fetchUserListings } = useSingleAction(async () => {
    if (!data) await fetchFirstPage({ variables: { userId } });
    else if (pageCursor) await fetchMore({ variables: { userId, pageCursor } });
  });

  return <UserListingsContext value={{ data, error, fetchUserListings }}>{children}</UserListingsContext>;
}
