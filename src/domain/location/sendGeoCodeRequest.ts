import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { http } from '@/platform/network/http';
import type { LocationDetails } from './LocationDetails';
import { handleLocationError, type LocationErrorCallback } from './locationErrors';
import { type FindComponent, readGeocodingAnswer } from './readGeocodingAnswer';

export type LocationCallback = (place: LocationDetails) => void;

/** Place names: a town without its state, or the other way round, is none. */
function parseLocale(findComponent: FindComponent) {
  const city = findComponent('locality', 'neighborhood');
  const state = findComponent('administrative_area_level_1');
  return city && state
    ? { locationName: `${city}, ${state}`, city, state }
    : { locationName: '', city: '', state: '' };
}

function formatLocationResponse(answer: unknown): LocationDetails {
  const { lat, lon, findComponent } = readGeocodingAnswer(answer);
  return { lat, lon, zipcode: findComponent('postal_code') ?? '', ...parseLocale(findComponent) };
}

/** Asks the web geocoder. */
export async function sendGeoCodeRequest(
  url: string,
  onResult: LocationCallback,
  onError: LocationErrorCallback,
): Promise<void> {
  let place: LocationDetails;
  try {
    const { data } = await http.get(url);
    place = formatLocationResponse(data);
  } catch (cause) {
    const { message, stack } = cause instanceof Error ? cause : new Error(String(cause));
    LdAnalyticsDebug.logGeocodingError({ name: 'Geocoder Error', message, stack });
    handleLocationError({ message }, onError);
    return;
  }
  onResult(place);
}
