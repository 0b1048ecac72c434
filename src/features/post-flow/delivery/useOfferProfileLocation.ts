import { useIsLocationUpdateModalEnabled } from '@/config/experiments/features';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { stateIn } from '@/domain/location/profile/stateIn';
import { useNavigateToAddProfileLocation } from '@/domain/location/profile/useNavigateToAddProfileLocation';
import { useOfferToMoveProfile } from '@/domain/location/profile/useOfferToMoveProfile';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { LDNavigation } from '@/navigation/LDNavigation';

/** Offers the place of a listing for its seller's profile. */
export function useOfferProfileLocation() {
  const { value: isEnabled } = useIsLocationUpdateModalEnabled();
  const { user } = useCurrentUser();
  const { navigateToAddProfileLocation } = useNavigateToAddProfileLocation();
  const offerToMoveProfile = useOfferToMoveProfile();

  function offer(place: LocationDetails) {
    const profilePlace = user?.profile?.location?.publicName;
    if (!profilePlace) navigateToAddProfileLocation(place);
    else if (stateIn(place.locationName) !== stateIn(profilePlace)) offerToMoveProfile(place);
  }

  return (place: LocationDetails) => {
    if (!isEnabled || !user) return;
    // The picker goes back once it has handed over the place: that would close what opens now.
    setTimeout(() => LDNavigation.performWhenAvailable(() => offer(place)));
  };
}
