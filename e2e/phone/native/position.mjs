/** Where the phone is. */
import { answers } from './answers.mjs';
import { describe, isGranted } from './permissions.mjs';

const permission =
  globalThis.host.os === 'android'
    ? 'android.permission.ACCESS_COARSE_LOCATION'
    : 'ios.permission.LOCATION_WHEN_IN_USE';

const requirePermission = () => {
  if (!isGranted(permission)) throw new Error('Not authorized to use location services');
};

export const position = answers({
  getForegroundPermissionsAsync: async () => describe(permission),
  hasServicesEnabledAsync: async () => true,
  // Nobody has asked for it lately.
  getLastKnownPositionAsync: async () => {
    requirePermission();
    return null;
  },
  getCurrentPositionAsync: async () => {
    requirePermission();
    return { coords: { latitude: 39.8, longitude: -89.65, accuracy: 12 }, timestamp: Date.now() };
  },
  // It knows no place by its name or number.
  geocodeAsync: async () => [],
  reverseGeocodeAsync: async () => [],
});
