import { LD_GEOCODING_USAGE } from './eventNames';
import { logEvent } from './logEvent';
import { ownNames, type ValueOf } from './ownNames';

export const GeocoderActionType = {
  Location: 'GeocoderLocation',
  Address: 'GeocoderAddress',
  Zipcode: 'GeocoderZipcode',
} as const;

/** The device's own geocoder, or the web service that steps in for it. */
export const GeocoderType = ownNames('Native', 'Web');

export const LDAnalyticsLocation = {
  logReverseGeocoder: (
    action: ValueOf<typeof GeocoderActionType>,
    type: ValueOf<typeof GeocoderType>,
  ): void => logEvent(LD_GEOCODING_USAGE, { geocode_action: action, geocode_type: type }),
};
