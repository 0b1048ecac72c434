import { useManuallyLogExposureEffect } from '@/config/experiments/useExperiment';
import { ListingState } from '@/graphql/generated/schema';
import type { MyListing } from '../data/MyListingsDataContext';

const SUBSCRIPTION = 'subscription_vantaro';

const hasSubscription = ({ itemActions }: MyListing) =>
  itemActions?.inventoryPromos?.some(({ promoType }) => promoType === SUBSCRIPTION);

const isWorthPromoting = ({ state, purchasedItemPromos, itemActions }: MyListing) =>
  state === ListingState.Listed && !purchasedItemPromos?.isPromoted && Boolean(itemActions?.promos?.length);

/** Whether sellers are offered the subscription above their listings, and for which of them. */
export function useVantaroMyListingsBanner({ listings = [] }: { listings?: readonly MyListing[] }) {
  const listingToPromote = listings.find(isWorthPromoting);
  const canShow = Boolean(listingToPromote) && !listings.some(hasSubscription);
  const { config } = useManuallyLogExposureEffect(canShow, 'sell_vantaro_my_listings_banner');
  return {
    listingToPromote,
    showSellMoreSellFasterBanner: canShow && config.get('showSellMoreSellFasterBanner'),
    isNewVantaroLandingPage: config.get('newVantaroLandingPage'),
  };
}
