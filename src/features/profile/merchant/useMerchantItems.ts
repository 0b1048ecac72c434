import { useSharedList } from '@/frame/useSharedList';
import {
  MERCHANT_ITEMS_QUERY,
  type MerchantPublicProfileUserItemsQueryVariables,
} from '@/graphql/generated/merchants';

const PAGE = 20;

/** Items that a store sells by parcel, page by page. */
export function useMerchantItems(uuid: string, skip: boolean) {
  const variables: MerchantPublicProfileUserItemsQueryVariables = { uuid, pageSize: PAGE };
  const { data, error, refresh, hasNextPage, loadMore } = useSharedList(MERCHANT_ITEMS_QUERY, {
    variables,
    skip,
    nextPage: ({ merchantItems }) =>
      merchantItems?.continuationToken ? { continuationToken: merchantItems.continuationToken } : undefined,
  });
  return {
    listings: data?.merchantItems?.items,
    error,
    refetch: refresh,
    loadingFirstPage: !data && !error,
    hasMoreItems: hasNextPage,
    loadMore,
  };
}
