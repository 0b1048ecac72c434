/** The place around which searches look. */
export type SearchLocation = {
  lat: number;
  lon: number;
  zipcode?: string;
  locationName?: string;
  /** City or neighbourhood. */
  city?: string;
  /** The state in its short form. */
  state?: string;
  /** Known when the device's own geocoder named the place. */
  adminArea?: string;
  /** Whether the place is the device's position. */
  didUseGPS?: boolean;
  /** Assumed by the app, not set by the person: they are still asked for one. */
  default?: boolean;
};
