import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { http } from '@/platform/http';
import type { LocationDetails } from './LocationDetails';
import { handleLocationError, type LocationErrorCallback } from './locationErrors';

export type LocationCallback = (place: LocationDetails) => void;

interface AddressComponent {
  types: string[];
  short_name: string;
}

interface GeocodingAnswer {
  results?: {
    geometry: { location: { lat: number; lng: number } };
    address_components: AddressComponent[];
  }[];
}

/** Only the first of a component's types says what it is. */
const findComponent = (components: AddressComponent[], ...types: string[]) =>
  components.find(({ types: [type = ''] }) => types.includes(type))?.short_name;

/** A town without its state, or the other way round, is no name for a place. */
function parseLocale(components: AddressComponent[]) {
  const city = findComponent(components, 'locality', 'neighborhood');
  const state = findComponent(components, 'administrative_area_level_1');
  return city && state
    ? { locationName: `${city}, ${state}`, city, state }
    : { locationName: '', city: '', state: '' };
}

function formatLocationResponse({ results }: GeocodingAnswer): LocationDetails {
  const [result] = results ?? [];
  if (!result) throw new Error('location not found');
  const { geometry, address_components: components } = result;
  return {
    lat: geometry.location.lat,
    lon: geometry.location.lng,
    zipcode: findComponent(components, 'postal_code') ?? '',
    ...parseLocale(components),
  };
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
    place = formatLocationResponse(data as GeocodingAnswer);
  } catch (cause) {
    const { message, stack } = cause instanceof Error ? cause : new Error(String(cause));
    LdAnalyticsDebug.logGeocodingError({ name: 'Geocoder Error', message, stack });
    handleLocationError({ message }, onError);
    return;
  }
  onResult(place);
}
