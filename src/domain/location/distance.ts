import { selectDeviceLocation } from '@/state/slices/device';
import { store } from '@/state/store';
import { getUserSearchLocation } from './getUserSearchLocation';
import { LDGeocodingProvider } from './LDGeocodingProvider';
import type { LocationDetails } from './LocationDetails';

/** Pickup distance: how far buyers go to pick something up. */
export const MAX_PICKUP_DISTANCE_MILES = 50;

const EARTH_RADIUS_MILES = 3958.8;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Distance as the crow flies. */
export function getDistanceFromLatLonInMiles(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const a =
    Math.sin(toRadians(lat2 - lat1) / 2) ** 2 +
    Math.cos(toRadians(lat1)) * Math.cos(toRadians(lat2)) * Math.sin(toRadians(lon2 - lon1) / 2) ** 2;
  return 2 * EARTH_RADIUS_MILES * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** A listing's location. The server gives coordinates as numbers or texts. */
export interface ListingLocation {
  latitude?: number | string | null;
  longitude?: number | string | null;
  zipcode?: string | null;
}

const deviceOrigin = (): LocationDetails => {
  const { latitude, longitude } = selectDeviceLocation(store.getState()) ?? {};
  return { lat: latitude, lon: longitude };
};

const between = (from: LocationDetails, to: LocationDetails) =>
  from.lat && from.lon && to.lat && to.lon
    ? getDistanceFromLatLonInMiles(from.lat, from.lon, to.lat, to.lon)
    : undefined;

/**
 * Miles from the search location, or from the phone, to a listing; nothing where either place isn't known. Rejects
 * when a ZIP code had to be looked up and couldn't be.
 */
export async function distanceToListing(
  { latitude, longitude, zipcode }: ListingLocation,
  useDeviceLocation = false,
): Promise<number | undefined> {
  const origin = useDeviceLocation ? deviceOrigin() : getUserSearchLocation();
  if (!origin) return undefined;
  const distance = between(origin, { lat: Number(latitude), lon: Number(longitude) });
  if (distance !== undefined || !origin.zipcode || !zipcode) return distance;
  const [from, to] = await Promise.all(
    [origin.zipcode, zipcode].map((code) => LDGeocodingProvider.geocodeZipcodeAsync(code)),
  );
  return from && to && between(from, to);
}

/** Pickup: a listing counts as near until it is known to be too far. */
export async function buyerCanPickupItem(listingLocation: ListingLocation): Promise<boolean> {
  const distance = await distanceToListing(listingLocation);
  return !distance || distance <= MAX_PICKUP_DISTANCE_MILES;
}
