import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { checkLocationPrecision } from '@/domain/permissions/locationPrecision';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { LocationAccuracy } from '@/platform/permissions/permissionService';
import { CheckResult } from '@/platform/permissions/permissions';
import { useDeviceLocation } from '@/state/device';
import { LDGeocodingProvider } from '../LDGeocodingProvider';
import { LDLocationProvider } from '../LDLocationProvider';
import { hasFullLocationDetails, type LocationDetails, ZIPCODE_LENGTH } from '../LocationDetails';
import { type LocationPickerType, permissionTypeForPickerType } from './LocationPickerType';
import { locationPickerMessages as messages } from './locationPicker.messages';

export interface LocationPickerParams {
  pickerType: LocationPickerType;
  /** Takes over the chosen place. The picker closes once that has settled, and stays when it fails. */
  resultCallback: (place: LocationDetails) => Promise<void> | void;
  prefillLocationDetails?: LocationDetails;
  onGetMyLocationClick?: () => void;
  onPermissionsShow?: () => void;
  onLocationPermissionEnableClick?: (success: boolean) => void;
  onLocationPermissionNotNowClick?: () => void;
  onSaveLocationClick?: (success: boolean) => void;
}

/** A place by ZIP code or by the phone's position, until it is saved. */
export function useLocationPicker({
  pickerType,
  resultCallback,
  prefillLocationDetails = {},
  onGetMyLocationClick,
  onPermissionsShow,
  onLocationPermissionEnableClick,
  onLocationPermissionNotNowClick,
  onSaveLocationClick,
}: LocationPickerParams) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const [, setDeviceLocation] = useDeviceLocation();
  const [place, setPlace] = useState(prefillLocationDetails);
  const [error, setError] = useState<string>();
  const [precision, setPrecision] = useState<LocationAccuracy>();
  // Look-ups count only while nothing newer was asked or typed: a late one would save a place given up.
  const lookUp = useLatestCall((find: () => Promise<LocationDetails>) => find());

  function refuse(message: MessageDescriptor) {
    setError(formatMessage(message));
    onSaveLocationClick?.(false);
  }

  async function completePlace(): Promise<LocationDetails | undefined> {
    if (hasFullLocationDetails(place)) return place;
    const { zipcode } = place;
    if (zipcode?.length !== ZIPCODE_LENGTH) {
      refuse(messages.zipcodeRequired);
      return undefined;
    }
    try {
      return await lookUp.run(() => LDGeocodingProvider.geocodeZipcodeAsync(zipcode));
    } catch {
      refuse(messages.invalidZipcode);
      return undefined;
    }
  }

  const saving = useSingleAction(async () => {
    const chosen = await completePlace();
    if (!chosen || !navigation.isFocused()) return;
    onSaveLocationClick?.(true);
    await resultCallback(chosen);
    closeScreen();
  });

  const locating = useSingleAction(async () => {
    setError(undefined);
    onGetMyLocationClick?.();
    onPermissionsShow?.();
    const permission = await PermissionHelper.checkAndRequestPermission(
      permissionTypeForPickerType(pickerType),
    ).catch(({ message }) =>
      LdAnalyticsDebug.logLocationError({ name: 'Permission Handler Error', message }),
    );
    if (permission !== CheckResult.GRANTED) {
      if (permission) onLocationPermissionNotNowClick?.();
      return;
    }
    checkLocationPrecision().then(setPrecision, () => setPrecision(undefined));
    try {
      const found = await lookUp.run(() => LDLocationProvider.getCurrentLocationAsync(setDeviceLocation));
      if (!found) return;
      onLocationPermissionEnableClick?.(true);
      setPlace({ ...found, didUseGPS: true });
    } catch (ldException) {
      onLocationPermissionEnableClick?.(false);
      LdAnalyticsDebug.logError(ldException, 'The position could not be found out');
      LDCommonNavs.presentError({ ldException: Object(ldException) });
    }
  });

  function typeZipcode(text: string) {
    lookUp.cancel();
    setError(undefined);
    setPlace({ zipcode: text.replace(/\D/g, '') });
  }

  return {
    place,
    error,
    /** Rough position: the phone tells only roughly where it is. */
    isPositionRough: precision === 'reduced',
    typeZipcode,
    locate: locating.run,
    isLocating: locating.loading,
    save: saving.run,
    isSaving: saving.loading,
  };
}
