import { Config } from '../bundle/buildConfig';
import { http } from '../network/http';
import type { Place } from './geocoder';

const isPlace = (data: unknown): data is Place =>
  typeof data === 'object' && data !== null && 'zipcode' in data && 'lat' in data && 'lon' in data;

const ask = async (query: Record<string, string>): Promise<Place> => {
  const { data } = await http.get(`${Config.LOCAL_BACKEND_URL}/geocode?${new URLSearchParams(query)}`);
  if (!isPlace(data)) throw new Error('The place is not known');
  return data;
};

/** Browsers know no addresses: the local backend answers in the phone's place. */
export const NativeLDGeolocation = {
  reverseGeocodeLocation: (lat: number, lon: number): Promise<Place> =>
    ask({ lat: String(lat), lon: String(lon) }),
  geocodeAddress: (address: string): Promise<Place> => ask({ address }),
  geocodeZipcode: (zipcode: string): Promise<Place> => ask({ zipcode }),
};
