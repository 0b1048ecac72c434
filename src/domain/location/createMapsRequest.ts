import { Url } from '@/navigation/url/Url';
import { Config } from '@/platform/bundle/buildConfig';
import { OS } from '@/platform/device/os';

const HOST = Config.GEOCODING_URL ?? Config.LOCAL_BACKEND_URL ?? 'https://maps.googleapis.com';

export const phoneMapsKey = {
  android: Config.GOOGLE_MAPS_GEOCODING_API_KEY_ANDROID,
  ios: Config.GOOGLE_MAPS_GEOCODING_API_KEY_IOS,
}[OS];

/** The address of a request to the web service that knows places. */
export const createMapsRequest = (
  path: 'geocode' | 'place/autocomplete',
  query: Record<string, string>,
  key = Config.GOOGLE_MAPS_GEOCODING_API_KEY_WEB ?? '',
) => Url.create(`${HOST}/maps/api/${path}/json`, { ...query, key });
