import { useApolloClient } from '@apollo/client/react';
import { MY_OFFERS_SELLING } from '@/graphql/generated/listing-dashboard';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { withinTime } from '@/platform/withinTime';
import { filterAndSortEligibleListings } from './promotableListings';

/** Congratulations after a sale, which offer to give the promotion of what is sold to something else. */
export function useCongratulationsScreen() {
  const { startLoading, stopLoading } = useLoadingState();
  const client = useApolloClient();
  return {
    /** Congratulations come only if there is something else to promote; a failed look-up is dropped. */
    async presentCongratulationsScreen(soldListingId: string) {
      startLoading();
      const lookUp = client.query({ query: MY_OFFERS_SELLING, fetchPolicy: 'network-only' });
      const answer = await withinTime(lookUp, 5000).catch(() => undefined);
      stopLoading();
      const listings = answer?.data?.fetchMyOfferSellingData?.listings ?? [];
      const soldListing = listings.find(({ id }) => id === soldListingId);
      const otherListings = filterAndSortEligibleListings(listings, soldListingId);
      if (!soldListing || otherListings.length === 0) return;
      LDNavigation.performWhenAvailable(() => {
        LDNavigation.navigateToRoute(LDNavigableRoute.Congratulations, { soldListing, otherListings });
      });
    },
  };
}
