import { createMapsRequest, phoneMapsKey } from '@/domain/location/createMapsRequest';
import { readGeocodingAnswer } from '@/domain/location/readGeocodingAnswer';
import { http } from '@/platform/network/http';

/**
 * Finds an address down to the house: the phone's own geocoder knows no streets. Parts that the address lacks are
 * empty; a street without a number is none.
 */
export async function findStreetAddress(text: string) {
  const { data } = await http.get(createMapsRequest('geocode', { address: text }, phoneMapsKey));
  const { lat, lon, findComponent } = readGeocodingAnswer(data);
  const [number, street] = [findComponent('street_number'), findComponent('route')];
  return {
    street: number && street ? `${number} ${street}` : '',
    city: findComponent('locality', 'neighborhood') ?? '',
    state: findComponent('administrative_area_level_1') ?? '',
    zipcode: findComponent('postal_code') ?? '',
    lat,
    lon,
  };
}
