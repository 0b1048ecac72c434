import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ChatScreenName } from '@/analytics/LDChatAnalyticsController';
import { LDLocationProvider } from '@/domain/location/LDLocationProvider';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { sendPermissionRequest } from '@/domain/permissions/sendPermissionRequest';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { appState, useAppStateActive } from '@/platform/device/appState';
import { permissionService } from '@/platform/permissions/permissionService';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { useDeviceLocation } from '@/state/device';

const PERMISSION = LDPermission.LocationMeetup;

/** Decimal degrees. */
export interface MeetupLocation {
  latitude: string;
  longitude: string;
}

const check = () => PermissionHelper.checkPermission(PERMISSION);

const request = () =>
  new Promise<CheckResult>((resolve) => {
    const answer = (result: CheckResult) => () => resolve(result);
    sendPermissionRequest(
      PERMISSION,
      answer(CheckResult.GRANTED),
      answer(CheckResult.DENIED),
      answer(CheckResult.BLOCKED),
      answer(CheckResult.UNAVAILABLE),
      ChatScreenName.SuggestMeetUp,
    );
  });

/** Where the phone is, or why that isn't known. Nobody is asked for the permission before they press a button. */
export function useDevicePlace() {
  const [, setDeviceLocation] = useDeviceLocation();
  const [permission, setPermission] = useState<CheckResult>();
  const [currentLocation, setCurrentLocation] = useState<MeetupLocation>();
  const [error, setError] = useState<unknown>();
  const [isChecked, setIsChecked] = useState(false);

  const search = useSingleAction(async (getPermission: () => Promise<CheckResult>) => {
    const result = await getPermission().catch(() => undefined);
    const isAllowed = result === CheckResult.GRANTED || result === CheckResult.LIMITED;
    setPermission(isAllowed ? CheckResult.GRANTED : result);
    setError(undefined);
    try {
      if (isAllowed) {
        const place = await LDLocationProvider.getCurrentLocationAsync(setDeviceLocation, {
          skipGeocoding: true,
        });
        setCurrentLocation({ latitude: String(place.lat), longitude: String(place.lon) });
      }
    } catch (cause) {
      setError(cause ?? new Error('Unknown error'));
    }
    setIsChecked(true);
  });

  const begin = useEffectEvent(() => search.run(check));
  useEffect(() => {
    begin();
  }, []);

  // Android's question to switch the location on takes people out of the app, too. Whoever says no to it comes back to a
  // failed search, and another one would ask again, without end.
  const hasLeftSearch = useRef(false);
  const noteLeaving = useEffectEvent(() => {
    hasLeftSearch.current = search.loading;
  });
  useEffect(() => appState.onChange((state) => state === 'background' && noteLeaving()), []);
  // Back from the settings. A place that is known stays, and with it the list and what was chosen there.
  useAppStateActive(() => {
    if (!currentLocation && !hasLeftSearch.current) search.run(check);
  });

  async function retryPermission() {
    if (permission === CheckResult.BLOCKED) return handleOpenSettings(PERMISSION);
    await search.run(async () => {
      const result = await request();
      // Android refuses without a word once it has stopped to ask.
      if (result === CheckResult.BLOCKED && !permissionService.hasAsked())
        await handleOpenSettings(PERMISSION);
      return result;
    });
  }

  return {
    currentLocation,
    permission,
    error,
    loading: search.loading || !isChecked,
    retryPermission,
    retryLocation: () => search.run(check),
  };
}
