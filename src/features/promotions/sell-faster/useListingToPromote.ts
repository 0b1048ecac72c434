import { searchForEligibleItemInListings } from '@/domain/selling/promotableListings';
import {
  MY_OFFERS_LISTING_DASHBOARD_DATA,
  MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID,
  MY_OFFERS_SELLING,
  type SellingListingFragment,
} from '@/graphql/generated/handwritten/listing-dashboard';
import { useDocumentQuery } from '@/graphql/hooks';

export interface SellFasterParams {
  listingId?: string | number;
  listing?: SellingListingFragment;
  originScreen?: string;
  fetchUponSuccess?: () => unknown;
}

/** Rows of lists know only that something is on offer, not what. */
const hasOffers = ({ itemActions }: SellingListingFragment) =>
  Boolean(itemActions?.promos?.every(({ title }) => title));

/** The listing that the screen was opened for, else the one that is worth it most. */
export function useListingToPromote({ listing, listingId }: SellFasterParams) {
  const given = listing && hasOffers(listing) ? listing : undefined;
  const id = String(listingId ?? listing?.listingId ?? listing?.id ?? '');
  const isListingId = id.includes('-');
  const fetchPolicy = 'network-only';
  const byListingId = useDocumentQuery(MY_OFFERS_LISTING_DASHBOARD_DATA, {
    variables: { listingId: id },
    skip: Boolean(given) || !isListingId,
    fetchPolicy,
  });
  const byItemId = useDocumentQuery(MY_OFFERS_LISTING_DASHBOARD_DATA_ITEM_ID, {
    variables: { listingId: Math.trunc(Number(id)) },
    skip: Boolean(given) || !id || isListingId,
    fetchPolicy,
  });
  const all = useDocumentQuery(MY_OFFERS_SELLING, { skip: Boolean(given) || Boolean(id), fetchPolicy });
  const { error, refetch } = id ? (isListingId ? byListingId : byItemId) : all;
  return {
    loading: byListingId.loading || byItemId.loading || all.loading,
    error,
    refetch,
    listing:
      given ??
      byItemId.data?.fetchListingDashboardData?.listing ??
      byListingId.data?.listingDashboardData?.listing ??
      searchForEligibleItemInListings(all.data?.fetchMyOfferSellingData?.listings) ??
      undefined,
  };
}
