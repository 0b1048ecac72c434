import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationObject,
} from 'expo-location';
import { logError } from '../debugLog';
import { withinTime } from '../withinTime';
import { PositionError, positionErrorCodes } from './PositionError';

export interface Position {
  coords: { latitude: number; longitude: number; accuracy: number };
  /** Milliseconds since the epoch. */
  timestamp: number;
}

export interface PositionOptions {
  highAccuracy?: boolean;
  /** Milliseconds until the request fails. */
  timeout?: number;
  /** How old, in milliseconds, a position that the phone already knows may be. */
  maximumAge?: number;
}

const read = ({ coords, timestamp }: LocationObject): Position => ({
  coords: { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy ?? 0 },
  timestamp,
});

/** Where the phone is. Asks for no permission; every rejection is a `PositionError`. */
export const getCurrentPosition = async ({
  highAccuracy = true,
  timeout = 30_000,
  maximumAge = 3_600_000,
}: PositionOptions = {}): Promise<Position> => {
  const ask = async () => {
    if (!(await getForegroundPermissionsAsync()).granted)
      throw new PositionError(positionErrorCodes.PERMISSION_DENIED, 'The location permission is missing');
    const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
    if (known) return known;
    if (!(await hasServicesEnabledAsync()))
      throw new PositionError(positionErrorCodes.POSITION_UNAVAILABLE, 'Location is switched off');
    return getCurrentPositionAsync({
      accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced,
      // Android's own prompt for better settings is off: callers ask for them.
      mayShowUserSettingsDialog: false,
    });
  };
  try {
    const tooLate = new PositionError(positionErrorCodes.TIMEOUT, 'The position took too long');
    return read(await withinTime(ask(), timeout, tooLate));
  } catch (error) {
    if (error instanceof PositionError) throw error;
    logError(error, 'The position');
    throw new PositionError(
      positionErrorCodes.POSITION_UNAVAILABLE,
      'Your phone can’t find out where it is.',
    );
  }
};

/** Android's prompt to switch location on; rejects when the person declines. */
export const promptToSwitchLocationOn = (): Promise<void> => enableNetworkProviderAsync();
