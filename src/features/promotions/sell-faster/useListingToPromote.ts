import { searchForEligibleItemInListings } from '@/domain/selling/promotableListings';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';
import { type SellingListingFragment, useMyOffersSellingQuery } from '@/graphql/generated/listing-dashboard';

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
  const id = listingId ?? listing?.listingId ?? listing?.id;
  const one = useGetMySellingListing(id, !given);
  const all = useMyOffersSellingQuery({
    skip: Boolean(given) || Boolean(id),
    fetchPolicy: 'network-only',
  });
  const { error, refetch } = id ? one : all;
  return {
    loading: one.loading || all.loading,
    error,
    refetch,
    listing:
      given ??
      one.listing ??
      searchForEligibleItemInListings(all.data?.fetchMyOfferSellingData?.listings) ??
      undefined,
  };
}
