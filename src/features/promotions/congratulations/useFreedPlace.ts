import { useApolloClient } from '@apollo/client/react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { searchForEligibleItemInListings } from '@/domain/selling/promotableListings';
import { MY_OFFERS_SELLING, type SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { useMovePlace } from '../useMovePlace';

/** Place that the sold listing held, else a free one. Those of listings still for sale stay with them. */
function findFreedPlace({ id, itemActions }: SellingListingFragment) {
  const places = itemActions?.inventoryPromos ?? [];
  return (
    places.find(({ currentItemId }) => Number(currentItemId) === Number(id)) ??
    places.find(({ currentItemId }) => !Number(currentItemId))
  );
}

/** Moves the promotion of a sold listing on to another one. */
export function useFreedPlace(soldListing: SellingListingFragment) {
  const client = useApolloClient();
  const movePlace = useMovePlace();
  const place = findFreedPlace(soldListing);
  const refetch = () => client.query({ query: MY_OFFERS_SELLING, fetchPolicy: 'network-only' });

  async function moveTo(listing: SellingListingFragment) {
    if (place) await movePlace(place, listing.id);
  }

  return {
    hasPlace: place !== undefined,
    moveTo,
    refetch,
    /** Chooses for the seller. Never rejects, and nobody waits for it. */
    async findItemAndAutoPromote(): Promise<void> {
      try {
        const { data } = await refetch();
        const next = searchForEligibleItemInListings(data?.fetchMyOfferSellingData?.listings);
        if (!next || !place) return;
        await moveTo(next);
        await refetch();
      } catch (error) {
        LdAnalyticsDebug.logError(error, 'Marked sold auto-promote.');
      }
    },
  };
}
