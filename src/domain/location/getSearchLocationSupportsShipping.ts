import { getUserSearchLocation } from './getUserSearchLocation';

export const unsupportedShippingStates: readonly string[] = [
  'ALASKA',
  'HAWAII',
  'ARKANSAS',
  'AK',
  'HI',
  'AR',
];

/** A place whose state isn't known can be shipped to. Components hand in the place that they follow. */
export function getSearchLocationSupportsShipping(place = getUserSearchLocation()): boolean {
  const state = place?.adminArea?.toUpperCase();
  return !state || !unsupportedShippingStates.includes(state);
}
