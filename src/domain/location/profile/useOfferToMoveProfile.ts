import type { LocationDetails } from '../LocationDetails';
import { useAddProfileLocation } from './AddProfileLocationProvider';
import { useUpdateLocationModalProvider } from './UpdateLocationModalProvider';

/** Move dialog, if it is time to ask: for a place in another state than the profile's, by default that of the search. */
export function useOfferToMoveProfile() {
  const { shouldShowModalAfterProfileTimePeriod } = useAddProfileLocation();
  const { openUpdateLocationModal } = useUpdateLocationModalProvider();

  return async (place?: LocationDetails) => {
    const isDue = await shouldShowModalAfterProfileTimePeriod(place).catch(() => false);
    if (isDue) openUpdateLocationModal(place);
  };
}
