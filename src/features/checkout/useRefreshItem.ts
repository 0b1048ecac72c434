import { useApolloClient } from '@apollo/client/react';
import { refetchOpen } from '@/data/cache/refetchOpen';
import {
  GetItemDetailDataByItemIdDocument,
  GetItemDetailDataByListingIdDocument,
} from '@/graphql/generated/item-detail';

/** For purchases that came to nothing: the item's page lies below, and would go on selling what is gone. */
export function useRefreshItem() {
  const client = useApolloClient();
  return () => refetchOpen(client, GetItemDetailDataByItemIdDocument, GetItemDetailDataByListingIdDocument);
}
