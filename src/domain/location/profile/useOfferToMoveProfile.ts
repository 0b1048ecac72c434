import type { LocationDetails } from '../LocationDetails';
import { useAddProfileLocation } from './AddProfileLocationProvider';
import { useUpdateLocationModalProvider } from './UpdateLocationModalProvider';

/** Asks people who look around in another state whether their profile moves along, if it is time to ask. */
export function useOfferToMoveProfile() {
  const { shouldShowModalAfterProfileTimePeriod } = useAddProfileLocation();
  const { openUpdateLocationModal } = useUpdateLocationModalProvider();

  return async (place?: LocationDetails) => {
    const isDue = await shouldShowModalAfterProfileTimePeriod().catch(() => false);
    if (isDue) openUpdateLocationModal(place);
  };
}
