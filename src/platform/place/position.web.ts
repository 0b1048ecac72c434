import { PositionError, positionErrorCodes } from './PositionError';
import type { Position, PositionOptions } from './position';

const codes = [
  positionErrorCodes.PERMISSION_DENIED,
  positionErrorCodes.POSITION_UNAVAILABLE,
  positionErrorCodes.TIMEOUT,
] as const;

export const getCurrentPosition = ({
  highAccuracy = true,
  timeout = 30_000,
  maximumAge = 3_600_000,
}: PositionOptions = {}): Promise<Position> =>
  new Promise((resolve, reject) => {
    if (!globalThis.navigator?.geolocation) {
      reject(new PositionError(positionErrorCodes.POSITION_UNAVAILABLE, 'This browser knows no position'));
      return;
    }
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy }, timestamp }) =>
        resolve({ coords: { latitude, longitude, accuracy }, timestamp }),
      ({ code, message }) =>
        reject(new PositionError(codes[code - 1] ?? positionErrorCodes.POSITION_UNAVAILABLE, message)),
      { enableHighAccuracy: highAccuracy, timeout, maximumAge },
    );
  });

/** Browsers have no prompt to switch location on. */
export const promptToSwitchLocationOn = (): Promise<void> =>
  Promise.reject(new Error('Location can only be switched on in the settings'));
