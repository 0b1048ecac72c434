import { openInHomeTab } from './openInHomeTab';
import { CoreRoute } from './routes/core';
import { RentalsRoute } from './routes/rentals';
import { useStackNavigation } from './useStackNavigation';

/** The moves between the screens of rentals, and into them. */
export function useRentalsNavigation() {
  const { navigate, push } = useStackNavigation();
  const to = (route: string) => (params: object) => navigate(route, params);
  return {
    navigateToRentalsBrowse: () =>
      openInHomeTab(CoreRoute.HomeTabNavigator, { screen: RentalsRoute.Rentals, params: {} }),
    navigateToRentalsSearchFeed: (params: object) => openInHomeTab(RentalsRoute.RentalsSearchFeed, params),
    navigateToRentalDetail: to(RentalsRoute.RentalDetail),
    /** Opens a rental on top, also of another rental. */
    navigateToSavedRentalDetail: (params: object) => push(RentalsRoute.RentalDetail, params),
    navigateToRentalDetailFloorPlan: to(RentalsRoute.RentalDetailFloorPlan),
    navigateToRentalDetailGallery: to(RentalsRoute.RentalDetailGallery),
    navigateToRentalDetailMap: to(RentalsRoute.RentalDetailMap),
    navigateToSavedRentals: () => navigate(RentalsRoute.SavedRentals),
  };
}
