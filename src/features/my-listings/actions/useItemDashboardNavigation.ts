import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import type { MyListing } from '../data/MyListingsDataContext';

/** Opens what a seller sees of one listing: its dashboard or, in builds without it, its page. */
export function useItemDashboardNavigation() {
  const hasDashboard = useHasScreen(LDNavigableRoute.SellingItemDashboard);
  const { navigateToItemDetail } = useItemDetailNavigation();
  return {
    navigateToItemDashboard({ listingId, ...listing }: MyListing) {
      if (hasDashboard) {
        LDNavigation.navigateToRoute(LDNavigableRoute.SellingItemDashboard, { listingId, allowRating: true });
      } else {
        navigateToItemDetail({ listingId, prefillListing: { listingId, ...listing } });
      }
    },
  };
}
