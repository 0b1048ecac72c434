import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { PositionError, type PositionErrorCode, positionErrorCodes } from './PositionError';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: jest.fn(),
  getLastKnownPositionAsync: async () => null,
  hasServicesEnabledAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

// The phone's own file; tests otherwise get the browser's.
const { getCurrentPosition } = jest.requireActual<typeof import('./position')>('./position.ts');

const { PERMISSION_DENIED, POSITION_UNAVAILABLE, TIMEOUT } = positionErrorCodes;

interface Phone {
  granted?: boolean;
  isOn?: boolean;
  isSilent?: boolean;
}

test.each<[Phone, PositionErrorCode, string]>([
  [{ granted: false }, PERMISSION_DENIED, 'The location permission is missing'],
  [{ isOn: false }, POSITION_UNAVAILABLE, 'Location is switched off'],
  [{ isSilent: true }, TIMEOUT, 'The position took too long'],
  // The package's own words name its functions.
  [{}, POSITION_UNAVAILABLE, 'Your phone can’t find out where it is.'],
])('with %j people read why there is no position', async (phone, code, message) => {
  const { granted = true, isOn = true, isSilent = false } = phone;
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted } as never);
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(isOn);
  jest.mocked(getCurrentPositionAsync).mockImplementation(async () => {
    if (isSilent) await new Promise(() => undefined);
    throw new Error('Call to function ExpoLocation');
  });
  const failure = await getCurrentPosition({ timeout: 50 }).catch((error: unknown) => error);
  expect(failure).toEqual(new PositionError(code, message));
  expect(failure).toHaveProperty('code', code);
});
