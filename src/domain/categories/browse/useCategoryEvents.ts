import { logSampledEvent } from '@/analytics/logEvent';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useDeviceLocation } from '@/state/device';
import { useSearchLocation } from '@/state/useSearchLocation';

/** Reports which categories people open and choose. */
export function useCategoryEvents(screenName: string) {
  const [position] = useDeviceLocation();
  const [place] = useSearchLocation();
  const { user } = useCurrentUser();

  const log = (event: string, element: string) => (label: string | null | undefined) =>
    logSampledEvent(event, {
      latitude: position?.latitude,
      longitude: position?.longitude,
      state: place?.adminArea,
      zipcode: place?.zipcode,
      user_type: user?.profile?.isAutosDealer ? 'dealer' : 'consumer',
      screen_name: screenName,
      element_name: element,
      value: label,
    });
  return {
    logCategoryL1TappedEvent: log('category_l1_tapped', 'L1 Category'),
    logCategoryL2TappedEvent: log('category_l2_tapped', 'L2 Category'),
  };
}
