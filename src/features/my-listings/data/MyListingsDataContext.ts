import { createContext, useContext } from 'react';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import type { FilterGroup } from '@/domain/filters/bar/filterGroup';
import type { MyListingFragment } from '@/graphql/generated/my-listings';

export type MyListing = MyListingFragment;

interface MyListingsData {
  listings: readonly MyListing[];
  /** There are no listings to show yet. */
  loading: boolean;
  refreshing: boolean;
  /** Error because of which there are no listings to show. */
  error?: unknown;
  hasNextPage: boolean;
  hasPromotedListings: boolean;
  hasCachedData: boolean;
  /** Key of the chosen filters: a list with another key begins at its top. */
  question: string;
  filters: readonly FilterGroup[];
  isArchived: boolean;
  hasFiltersApplied: boolean;
  queryFilter: string;
  /** The categories in which the seller's business may promote; absent for private people. */
  promotionCategoriesForBusinessAccounts?: readonly string[];
  onEndReached: () => Promise<void>;
  onRefresh: () => void;
  onApply: (selection: SearchParamUpdates) => void;
  onReset: () => void;
  setQueryFilter: (text: string) => void;
  clearQueryFilter: () => void;
}

const ignore = () => undefined;

export const MyListingsDataContext = createContext<MyListingsData>({
  listings: [],
  loading: true,
  refreshing: false,
  hasNextPage: false,
  hasPromotedListings: false,
  hasCachedData: false,
  question: '',
  filters: [],
  isArchived: false,
  hasFiltersApplied: false,
  queryFilter: '',
  onEndReached: async () => undefined,
  onRefresh: ignore,
  onApply: ignore,
  onReset: ignore,
  setQueryFilter: ignore,
  clearQueryFilter: ignore,
});

/** The seller's own listings, as far as they are loaded, and what they are narrowed by. */
export const useMyListingsData = () => useContext(MyListingsDataContext);
