import { PositionError } from '@/platform/place/PositionError';
import { getCurrentPosition, type Position } from '@/platform/place/position';
import type { DeviceLocation } from '@/state/slices/device';
import { LDGeocodingProvider } from './LDGeocodingProvider';
import type { LocationDetails } from './LocationDetails';
import {
  handleLocationError,
  type LocationErrorCallback,
  logLocationAcquisitionError,
} from './locationErrors';
import type { LocationCallback } from './sendGeoCodeRequest';

const POSITION_OPTIONS = { highAccuracy: true, timeout: 30_000, maximumAge: 3_600_000 };

interface LocationOptions {
  /** For callers who need the position only, not the name of the place. */
  skipGeocoding?: boolean;
}

/** Device location as the phone tells it: metres around it, and when that was. */
export type FetchedDeviceLocation = DeviceLocation & { accuracy: number; fetch_timestamp: number };

type DeviceLocationCallback = (location: FetchedDeviceLocation) => void;

const toPositionError = (cause: unknown) =>
  cause instanceof PositionError ? cause : new PositionError(2, String(cause));

/** Finds out where the phone is. The caller has asked for the permission before. */
export const LDLocationProvider = {
  /** Current location: calls one of the first two callbacks, once; the third gets every position before. */
  getCurrentLocation(
    onLocation: LocationCallback,
    onError: LocationErrorCallback,
    onDeviceLocation: DeviceLocationCallback,
    { skipGeocoding = false }: LocationOptions = {},
  ): void {
    function succeed({ coords: { latitude, longitude, accuracy }, timestamp }: Position) {
      onDeviceLocation({ latitude, longitude, accuracy, fetch_timestamp: timestamp });
      if (skipGeocoding) onLocation({ lat: latitude, lon: longitude, didUseGPS: true });
      else LDGeocodingProvider.reverseGeocodeLocation(latitude, longitude, onLocation, onError);
    }
    const ask = (onRetry?: () => void) =>
      getCurrentPosition(POSITION_OPTIONS).then(succeed, (cause) => {
        const error = toPositionError(cause);
        logLocationAcquisitionError(error);
        handleLocationError(error, onError, onRetry);
      });
    ask(() => ask());
  },

  /** Current location. Rejects with the error that a dialog can show. */
  getCurrentLocationAsync: (
    onDeviceLocation: DeviceLocationCallback,
    options?: LocationOptions,
  ): Promise<LocationDetails> =>
    new Promise((resolve, reject) =>
      LDLocationProvider.getCurrentLocation(resolve, reject, onDeviceLocation, options),
    ),
};
