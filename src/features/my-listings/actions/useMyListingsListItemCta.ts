import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { useShareItem } from '@/domain/listing/useShareItem';
import { useItemDashboardNavigation } from '@/domain/selling/useItemDashboardNavigation';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { MyListing } from '../data/MyListingsDataContext';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { useListingChanges } from './useListingChanges';

/** All that a seller can do with the listing of a row. */
export function useMyListingsListItemCta() {
  const changes = useListingChanges();
  const { logListingClicked } = useMyListingsAnalytics();
  const { navigateToItemDashboard } = useItemDashboardNavigation();
  const { navigateToRateUser } = useRateUserNavigation();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const { shareItem } = useShareItem();

  return {
    ...changes,
    handleItemClick(listing: MyListing) {
      logListingClicked(listing.listingId);
      navigateToItemDashboard(listing);
    },
    handleRateBuyer: ({ listingId }: MyListing) => navigateToRateUser({ listingId }),
    handleSellAnother: (listing: MyListing) => LDCommonNavs.sellAnotherListing(listing),
    handleSellFaster: (listing: MyListing) =>
      navigateToSellFaster({ listing, originScreen: MyListingsScreenName.MyListings }),
    handleShare(listing: MyListing) {
      shareItem(listing).catch(() => undefined);
    },
  };
}
