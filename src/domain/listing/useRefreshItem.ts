import { useApolloClient } from '@apollo/client/react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import {
  GetItemDetailDataByItemIdDocument,
  GetItemDetailDataByListingIdDocument,
} from '@/graphql/generated/item-detail';

/**
 * For whoever has offered or tried to buy: the item's page lies below, and would go on naming the price that it had, or
 * selling what is gone.
 */
export function useRefreshItem() {
  const client = useApolloClient();
  return () => refetchOpen(client, GetItemDetailDataByItemIdDocument, GetItemDetailDataByListingIdDocument);
}
