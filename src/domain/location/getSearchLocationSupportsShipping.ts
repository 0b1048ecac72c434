import { getUserSearchLocation } from './getUserSearchLocation';

export const unsupportedShippingStates: readonly string[] = [
  'ALASKA',
  'HAWAII',
  'ARKANSAS',
  'AK',
  'HI',
  'AR',
];

/** Shipping goes to places whose state isn't known, too. Components hand in the place that they follow. */
export function getSearchLocationSupportsShipping(place = getUserSearchLocation()): boolean {
  const state = place?.adminArea?.toUpperCase();
  return !state || !unsupportedShippingStates.includes(state);
}
