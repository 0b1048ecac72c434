import { distanceInMiles, findZipcode } from '../location/geocoder';
import type { Listing } from './listing';

const MILES = 30;

/** Whether people with this ZIP code would go there. */
export function isNear({ place }: Listing, zipcode: string): boolean {
  const home = findZipcode(zipcode);
  return home !== undefined && distanceInMiles(home, place) <= MILES;
}
