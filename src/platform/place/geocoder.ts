import { geocodeAsync, reverseGeocodeAsync } from 'expo-location';
import { withinTime } from '../withinTime';
import { getStateCode } from './getStateCode';

export interface Place {
  lat: number;
  lon: number;
  zipcode: string;
  locationName: string;
  city: string;
  state: string;
  adminArea: string;
}

const isCode = /^[A-Z]{2}$/;

/** Milliseconds. From Android 13 on the package never hears of a failure, as without a connection, and stays silent. */
const LONGEST_WAIT = 5000;

const reverse = async (lat: number, lon: number): Promise<Place> => {
  const [address] = await withinTime(reverseGeocodeAsync({ latitude: lat, longitude: lon }), LONGEST_WAIT);
  if (!address?.postalCode) throw new Error('No address is known there');
  const city = address.city ?? address.subregion ?? '';
  const adminArea = getStateCode(address.region ?? '');
  if (address.isoCountryCode === 'US' && !isCode.test(adminArea))
    throw new Error(`Android names the state in the phone's language: "${adminArea}"`);
  return {
    lat,
    lon,
    zipcode: address.postalCode,
    locationName: [city, adminArea].filter(Boolean).join(', '),
    city,
    state: adminArea,
    adminArea,
  };
};

const forward = async (text: string): Promise<Place> => {
  const [point] = await withinTime(geocodeAsync(text), LONGEST_WAIT);
  if (!point) throw new Error('The address is not known');
  return reverse(point.latitude, point.longitude);
};

/** The phone's own geocoder. Rejects whenever it has no answer, so that callers can ask elsewhere. */
export const NativeLDGeolocation = {
  reverseGeocodeLocation: reverse,
  geocodeAddress: forward,
  geocodeZipcode: async (zipcode: string): Promise<Place> => {
    const place = await forward(`${zipcode}, USA`);
    // ZIP codes that don't exist give a place near by on phones. The web service knows which ones do.
    if (place.zipcode !== zipcode) throw new Error('The nearest address has another ZIP code');
    return place;
  },
};
