import { GeocoderActionType, GeocoderType, LDAnalyticsLocation } from '@/analytics/LDAnalyticsLocation';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { NativeLDGeolocation } from '@/platform/place/geocoder';
import { phoneMapsKey } from './createMapsRequest';
import { type AddressParts, joinAddress, LDGeocodingProviderWeb } from './LDGeocodingProviderWeb';
import type { LocationDetails } from './LocationDetails';
import { handleLocationError, type LocationErrorCallback } from './locationErrors';
import type { LocationCallback } from './sendGeoCodeRequest';

interface Lookup {
  action: (typeof GeocoderActionType)[keyof typeof GeocoderActionType];
  /** The kind of look-up, for the log. */
  subject: 'reverse-geocoding' | 'geocoding address' | 'geocoding zip';
  askPhone: () => Promise<LocationDetails>;
  askWeb: (onError: LocationErrorCallback) => void;
  onResult: LocationCallback;
  onError: LocationErrorCallback;
}

/** Geocoders: the phone's own answers at once and for free; the web service steps in where it can't. */
async function lookUp({ action, subject, askPhone, askWeb, onResult, onError }: Lookup) {
  LDAnalyticsLocation.logReverseGeocoder(action, GeocoderType.Native);
  let place: LocationDetails;
  try {
    place = await askPhone();
  } catch (cause) {
    LdAnalyticsDebug.logError(cause, `Failed native-${subject}`);
    askWeb((error) => {
      const { message = '' } = error;
      LdAnalyticsDebug.logError(error, `Failed web-${subject}`);
      LdAnalyticsDebug.logGeocodingError({ name: 'Reverse Geocoder Error', message });
      handleLocationError({ message }, onError);
    });
    return;
  }
  onResult(place);
}

/** Finds places by position, address and ZIP code. Each look-up calls exactly one of its callbacks, once. */
export const LDGeocodingProvider = {
  reverseGeocodeLocation(
    lat: number,
    lon: number,
    onResult: LocationCallback,
    onError: LocationErrorCallback,
  ): void {
    lookUp({
      action: GeocoderActionType.Location,
      subject: 'reverse-geocoding',
      askPhone: async () => ({ ...(await NativeLDGeolocation.reverseGeocodeLocation(lat, lon)), lat, lon }),
      askWeb: (fail) => LDGeocodingProviderWeb.reverseGeocodeLocation(lat, lon, onResult, fail, phoneMapsKey),
      onResult,
      onError,
    });
  },

  geocodeAddress(parts: AddressParts, onResult: LocationCallback, onError: LocationErrorCallback): void {
    lookUp({
      action: GeocoderActionType.Address,
      subject: 'geocoding address',
      askPhone: () => NativeLDGeolocation.geocodeAddress(joinAddress(parts)),
      askWeb: (fail) => LDGeocodingProviderWeb.geocodeAddress(parts, onResult, fail, phoneMapsKey),
      onResult,
      onError,
    });
  },

  geocodeZipcode(zipcode: string, onResult: LocationCallback, onError: LocationErrorCallback): void {
    lookUp({
      action: GeocoderActionType.Zipcode,
      subject: 'geocoding zip',
      askPhone: () => NativeLDGeolocation.geocodeZipcode(zipcode),
      askWeb: (fail) => LDGeocodingProviderWeb.geocodeZipcode(zipcode, onResult, fail, phoneMapsKey),
      onResult,
      onError,
    });
  },

  /** Place of a ZIP code. Rejects with the error that a dialog can show. */
  geocodeZipcodeAsync: (zipcode: string): Promise<LocationDetails> =>
    new Promise((resolve, reject) => LDGeocodingProvider.geocodeZipcode(zipcode, resolve, reject)),
};
