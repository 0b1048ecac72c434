import { getUserSearchLocation } from './getUserSearchLocation';

export const unsupportedShippingStates: readonly string[] = [
  'ALASKA',
  'HAWAII',
  'ARKANSAS',
  'AK',
  'HI',
  'AR',
];

/** A place whose state isn't known can be shipped to. */
export function getSearchLocationSupportsShipping(): boolean {
  const state = getUserSearchLocation()?.adminArea?.toUpperCase();
  return !state || !unsupportedShippingStates.includes(state);
}
