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
  fetchMoreItems: () => void;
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
  fetchMoreItems: () => undefined,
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
  const nextPage = useSingleAction(async () => {
    if (!pageCursor || refresh.loading) return;
    await fetchMore({ variables: { pageCursor } }).catch((failure) =>
      LdAnalyticsDebug.logError(failure, 'Next page of an inventory'),
    );
  });

  return (
    <InventoryDataContext
      value={{
        businessUserId,
        items: listings ?? NO_ITEMS,
        loadingFirstPage: !data && !error,
        error,
        refetch: refresh.run,
        fetchMoreItems: () => void nextPage.run(),
        refreshing: refresh.loading,
        queryFilter,
        setQueryFilter,
      }}
    >
      {children}
    </InventoryDataContext>
  );
}
