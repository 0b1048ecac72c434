import type { LocationDetails } from '../LocationDetails';
import { useAddProfileLocation } from './AddProfileLocationProvider';
import { useUpdateLocationModalProvider } from './UpdateLocationModalProvider';

/** Move dialog, if it is time to ask: for people who look around in another state than their profile's. */
export function useOfferToMoveProfile() {
  const { shouldShowModalAfterProfileTimePeriod } = useAddProfileLocation();
  const { openUpdateLocationModal } = useUpdateLocationModalProvider();

  return async (place?: LocationDetails) => {
    const isDue = await shouldShowModalAfterProfileTimePeriod().catch(() => false);
    if (isDue) openUpdateLocationModal(place);
  };
}
