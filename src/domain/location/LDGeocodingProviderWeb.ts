import { GeocoderActionType, GeocoderType, LDAnalyticsLocation } from '@/analytics/LDAnalyticsLocation';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { createMapsRequest } from './createMapsRequest';
import { handleLocationError, type LocationErrorCallback } from './locationErrors';
import { type LocationCallback, sendGeoCodeRequest } from './sendGeoCodeRequest';

/** Street, further lines, town, state and ZIP code; unknown ones are empty. */
export type AddressParts = readonly [string, string, string, string, string];

export const joinAddress = (parts: AddressParts) => parts.filter(Boolean).join(' ');

const logUsage = (action: (typeof GeocoderActionType)[keyof typeof GeocoderActionType]) =>
  LDAnalyticsLocation.logReverseGeocoder(action, GeocoderType.Web);

const createRequest = (query: Record<string, string>, key?: string) =>
  createMapsRequest('geocode', query, key);

/** The web geocoder, for what the phone's own one doesn't know. */
export const LDGeocodingProviderWeb = {
  reverseGeocodeLocation(
    lat: number,
    lon: number,
    onResult: LocationCallback,
    onError: LocationErrorCallback,
    key?: string,
  ) {
    logUsage(GeocoderActionType.Location);
    sendGeoCodeRequest(createRequest({ latlng: `${lat},${lon}` }, key), onResult, ({ message = '' }) => {
      LdAnalyticsDebug.logGeocodingError({ name: 'Reverse Geocoder Error', message });
      handleLocationError({ message }, onError);
    });
  },

  geocodeAddress(
    parts: AddressParts,
    onResult: LocationCallback,
    onError: LocationErrorCallback,
    key?: string,
  ) {
    logUsage(GeocoderActionType.Address);
    sendGeoCodeRequest(createRequest({ address: joinAddress(parts) }, key), onResult, onError);
  },

  geocodeZipcode(zipcode: string, onResult: LocationCallback, onError: LocationErrorCallback, key?: string) {
    logUsage(GeocoderActionType.Zipcode);
    sendGeoCodeRequest(
      createRequest({ address: `${zipcode},USA`, region: 'us' }, key),
      (place) => {
        // ZIP codes that don't exist: the service names a place near by.
        if (place.zipcode === zipcode) onResult(place);
        else handleLocationError({ message: 'Invalid zip code' }, onError);
      },
      onError,
    );
  },
};
