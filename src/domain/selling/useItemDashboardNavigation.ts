import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

interface ItemDashboardParams {
  listingId: string;
}

const navigation = {
  navigateToItemDashboard: ({ listingId }: ItemDashboardParams) =>
    LDNavigation.navigateToRoute(LDNavigableRoute.SellingItemDashboard, { listingId, allowRating: true }),
};

/** Item dashboard: what sellers see of one of their listings, and all that they can do with it. */
export const useItemDashboardNavigation = () => navigation;
