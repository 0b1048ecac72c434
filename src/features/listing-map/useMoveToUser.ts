import type { RefObject } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { messageOf } from '@/data/errors/messageOf';
import { LDLocationProvider } from '@/domain/location/LDLocationProvider';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDAnimationType } from '@/kit/native/animation';
import { LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP } from '@/kit/native/LDMap';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import type { Coordinate, MapHandle } from '@/platform/place/MapView';
import { useDeviceLocation } from '@/state/device';

async function isAllowed() {
  try {
    const answer = await PermissionHelper.checkAndRequestPermission(
      LDPermission.LocationUser,
      'ListingMapScreen',
    );
    return answer === CheckResult.GRANTED;
  } catch (failure) {
    LdAnalyticsDebug.logLocationError({ name: 'Permission Handler Error', message: messageOf(failure) });
    return false;
  }
}

/** Moves the map to where its reader is, and asks for that only if it isn't known. */
export function useMoveToUser(map: RefObject<MapHandle | null>) {
  const [known, setKnown] = useDeviceLocation();

  const moveTo = ({ latitude, longitude }: Coordinate) =>
    map.current?.animateToRegion(
      { latitude, longitude, ...LD_MAP_DELTA_ITEM_FULL_SCREEN_MAP },
      LDAnimationType.Simple,
    );

  return useSingleAction(async () => {
    if (known) return moveTo(known);
    if (!(await isAllowed())) return;
    try {
      // The map needs no address.
      const place = await LDLocationProvider.getCurrentLocationAsync(setKnown, { skipGeocoding: true });
      moveTo({ latitude: Number(place.lat ?? 0), longitude: Number(place.lon ?? 0) });
    } catch (ldException) {
      LDCommonNavs.presentError({ ldException: Object(ldException) });
    }
  });
}
