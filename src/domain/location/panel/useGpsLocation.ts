import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { AnimationType, LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useAppStateActive } from '@/platform/device/appState';
import { OS } from '@/platform/device/os';
import { linking } from '@/platform/other-apps/linking';
import { type PermissionStatus, permissionService } from '@/platform/permissions/permissionService';
import { PermissionConstants } from '@/platform/permissions/permissions';
import { useDeviceLocation } from '@/state/device';
import { LDLocationProvider } from '../LDLocationProvider';
import type { LocationDetails } from '../LocationDetails';

/** Missing location: why somebody's position stays unknown. */
export const MissingLocationReason = {
  NavigatedToSettings: 'NavigatedToSettings',
  PermissionBlocked: 'PermissionBlocked',
  GeocodingError: 'GeocodingError',
} as const;
export type MissingLocationReason = keyof typeof MissingLocationReason;

export interface GpsLocationResult {
  locationDetails?: LocationDetails;
  missingLocationReason?: MissingLocationReason;
  /** Permission status, as the phone has told it. */
  permissionResult: PermissionStatus;
}

const PERMISSION = PermissionConstants[OS].Location;

/** Permission status: Android goes on saying "denied" once it has stopped to ask. */
export const sanitizePermissionStatus = (
  status: PermissionStatus,
  hasRequested: boolean,
): PermissionStatus => (OS === 'android' && status === 'denied' && hasRequested ? 'blocked' : status);

export const isOutOfReach = (status: PermissionStatus) => status === 'blocked' || status === 'unavailable';

/** Phone's position after a press: by the phone's question, or by its settings if it asks no more. */
export function useGpsLocation(onCompleted: (result: GpsLocationResult) => void) {
  const [, setDeviceLocation] = useDeviceLocation();
  const [status, setStatus] = useState<PermissionStatus>('denied');
  const hasRequested = useRef(false);
  const position = useLatestCall(() => LDLocationProvider.getCurrentLocationAsync(setDeviceLocation));

  function show(found: PermissionStatus) {
    const next = sanitizePermissionStatus(found, hasRequested.current);
    if (next !== status) {
      LDLayoutAnimation.configureNext(AnimationType.SmallElement, LDAnimationCurve.Standard);
    }
    setStatus(next);
    return next;
  }

  const refresh = useEffectEvent(() => {
    permissionService.check(PERMISSION).then(show, () => undefined);
  });
  useEffect(() => refresh(), []);
  useAppStateActive(() => refresh());

  const locating = useSingleAction(async () => {
    const found = await permissionService.check(PERMISSION).catch((): PermissionStatus => 'denied');
    if (isOutOfReach(sanitizePermissionStatus(found, hasRequested.current))) {
      hasRequested.current = false;
      await linking.openAppSettings();
      onCompleted({ missingLocationReason: 'NavigatedToSettings', permissionResult: found });
      return;
    }
    hasRequested.current = true;
    const permissionResult = await permissionService.request(PERMISSION);
    if (isOutOfReach(show(permissionResult))) {
      onCompleted({ missingLocationReason: 'PermissionBlocked', permissionResult });
      return;
    }
    try {
      const locationDetails = await position.run();
      if (locationDetails) onCompleted({ locationDetails, permissionResult });
    } catch (ldException) {
      LDCommonNavs.presentError({ ldException: Object(ldException) });
      onCompleted({ missingLocationReason: 'GeocodingError', permissionResult });
    }
  });

  return { status, locate: locating.run, isLocating: locating.loading };
}
