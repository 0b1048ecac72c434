import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useChangeLocationMutation } from '@/graphql/generated/account';
import { LocationSource } from '@/graphql/generated/schema';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import type { LocationDetails } from '../LocationDetails';

function sourceOf({ didUseGPS, default: isAssumed }: LocationDetails): LocationSource {
  if (didUseGPS) return LocationSource.LatLong;
  return isAssumed ? LocationSource.Default : LocationSource.ZipCode;
}

interface ChangeOptions {
  /** Update by the system: the app sets the place, as nobody has chosen one. */
  updateBySystem?: boolean;
}

/** Sets the place that the signed-in user's profile shows. Rejects what the server refuses. */
export function useChangeProfileLocation() {
  const [changeLocation] = useChangeLocationMutation();
  const { refetchUser } = useCurrentUser();

  return async (place: LocationDetails, { updateBySystem }: ChangeOptions = {}) => {
    const { lat: latitude, lon: longitude, city, state, zipcode } = place;
    const source = updateBySystem ? LocationSource.Default : sourceOf(place);
    await changeLocation({
      variables: { latitude, longitude, city, state, zipcode, source, updateBySystem },
    });
    refetchUser(AccountRefreshSource.CHANGE_LOCATION).catch(() => undefined);
  };
}
