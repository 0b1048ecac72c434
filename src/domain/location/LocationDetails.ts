import type { SearchLocation } from '@/state/slices/SearchLocation';

/** A place, with as much as its source knows of it. */
export type LocationDetails = Partial<SearchLocation>;

export const ZIPCODE_LENGTH = 5;

/** Coordinates are enough to search there. The ZIP code stands in for the name, which some places lack. */
export const hasCoordinates = (details: LocationDetails): details is SearchLocation =>
  details.lat !== undefined && details.lon !== undefined;

/** Coordinates or a ZIP code are enough to sell from there: the server knows where a ZIP code lies. */
export const hasPlace = ({ lat, lon, zipcode }: LocationDetails): boolean =>
  (lat !== undefined && lon !== undefined) || Boolean(zipcode);

const requiredFields = ['lat', 'lon', 'zipcode', 'locationName', 'city', 'state'] as const;

/** Whether the place can be saved as it is, without asking a geocoder for the rest. */
export const hasFullLocationDetails = (details: LocationDetails): boolean =>
  requiredFields.every((field) => details[field]);

/** Whether a place just picked replaces the stored one. The phone's position is always news. */
export const didSearchLocationChange = (
  previous: LocationDetails | undefined,
  next: LocationDetails,
): boolean =>
  !previous ||
  previous.zipcode !== next.zipcode ||
  next.didUseGPS === true ||
  previous.didUseGPS !== next.didUseGPS;
