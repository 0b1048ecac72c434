import { createContext, useContext } from 'react';
import type { ItemDetailParams } from '@/domain/listing/useItemDetailNavigation';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import type { Listing } from '@/graphql/generated/schema';

export interface ItemDetailData {
  /** What is known of the item: until the server's answer is here, that is what its opener knew. */
  listing: Partial<Listing>;
  /** The server's answer, be it from an earlier visit. */
  loadedListing?: ListingDetailFragment;
  /** The first photo in the size of the tapped tile. */
  previewSrc?: string;
  /** Parameters with which the page was opened. */
  screenParams: Partial<ItemDetailParams>;
  /** True while nothing but what the opener knew can be shown. */
  loading: boolean;
  /** Why there is nothing to show. */
  error?: Error;
  /** Rejects when the item can't be loaded again. */
  refetch: () => Promise<unknown>;
}

export const ItemDetailDataContext = createContext<ItemDetailData>({
  listing: {},
  screenParams: {},
  loading: false,
  refetch: async () => {},
});

/** The open item. */
export const useItemDetailData = () => useContext(ItemDetailDataContext);
