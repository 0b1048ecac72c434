import { useAddProfileLocation } from '@/domain/location/profile/AddProfileLocationProvider';
import { useNavigateToAddProfileLocation } from '@/domain/location/profile/useNavigateToAddProfileLocation';

/** Asks people for the place that their profile lacks. */
export function useShowAddProfileLocationOnAppLaunch() {
  const { isLoading, shouldShowProfileBottomSheet } = useAddProfileLocation();
  const { navigateToAddProfileLocation } = useNavigateToAddProfileLocation();

  function takeOver() {
    const isDue = shouldShowProfileBottomSheet();
    if (isDue) navigateToAddProfileLocation();
    return isDue;
  }
  return { isReady: !isLoading, takeOver };
}
