import { navigationRef } from '@/navigation/navigationRef';
import { FilterRoute } from '@/navigation/routes/search';
import type { LocationDetails } from '../LocationDetails';

/**
 * Offers a place to people whose profile shows none; by default the one around which they search. The router would
 * look for the sheet among the filters, as its name says.
 */
export const useNavigateToAddProfileLocation = () => ({
  navigateToAddProfileLocation(location?: LocationDetails) {
    if (navigationRef.isReady()) navigationRef.navigate(FilterRoute.AddProfileLocation, { location });
  },
});
