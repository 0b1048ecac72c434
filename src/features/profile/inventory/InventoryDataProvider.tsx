import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import {
  type FetchPublicProfileInventoryListingsQuery,
  useFetchPublicProfileInventoryListingsQuery,
} from '@/graphql/generated/profile';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';

export type InventoryItem = NonNullable<
  NonNullable<FetchPublicProfileInventoryListingsQuery['userListings']>['listings']
>[number];

interface Inventory {
  businessUserId: string | number;
  items: readonly InventoryItem[];
  /** The first page of what is searched for hasn't arrived yet. */
  loadingFirstPage: boolean;
  error: unknown;
  refetch: () => Promise<unknown>;
  fetchMoreItems: () => Promise<unknown>;
  hasMoreItems: boolean;
  refreshing: boolean;
  /** Text that is searched for; the empty text shows everything. */
  queryFilter: string;
  setQueryFilter: (text: string) => void;
}

const NO_ITEMS: readonly InventoryItem[] = [];

const InventoryDataContext = createContext<Inventory>({
  businessUserId: -1,
  items: NO_ITEMS,
  loadingFirstPage: true,
  error: undefined,
  refetch: async () => undefined,
  fetchMoreItems: async () => undefined,
  hasMoreItems: false,
  refreshing: false,
  queryFilter: '',
  setQueryFilter: () => undefined,
});

export const useInventoryDataProvider = () => use(InventoryDataContext);

interface InventoryDataProviderProps extends PropsWithChildren {
  businessUserId: string | number;
}

/** Loads what a business sells, page by page. */
export function InventoryDataProvider({ businessUserId, children }: InventoryDataProviderProps) {
  const [queryFilter, setQueryFilter] = useState('');
  const { data, error, fetchMore, refetch } = useFetchPublicProfileInventoryListingsQuery({
    variables: { userId: String(businessUserId), filters: [{ key: 'query', value: queryFilter }] },
    fetchPolicy: 'network-only',
  });
  const { listings, pageCursor } = data?.userListings ?? {};

  useEffect(() => {
    if (error) LdAnalyticsDebug.logError(error, 'Inventory');
  }, [error]);

  const refresh = useSingleAction(() => refetch());

  return (
    <InventoryDataContext
      value={{
        businessUserId,
        items: listings ?? NO_ITEMS,
        loadingFirstPage: !data && !error,
        error,
        refetch: refresh.run,
        fetchMoreItems: async () => {
          if (pageCursor && !refresh.loading) await fetchMore({ variables: { pageCursor } });
        },
        hasMoreItems: Boolean(pageCursor),
        refreshing: refresh.loading,
        queryFilter,
        setQueryFilter,
      }}
    >
      {children}
    </InventoryDataContext>
  );
}
