import { type Place, places, STATE_NAMES } from './places';
import { findTown, towns } from './towns';

/** Miles that a position may lie from the middle of a known ZIP code and still count as there. */
const REACH = 60;

const EARTH_RADIUS = 3958.8;

/** Known places: around home ZIP codes are told apart; elsewhere a town is one place. */
const known = [
  ...places,
  ...towns.filter((town) => !places.some(({ city, state }) => city === town.city && state === town.state)),
];

interface Point {
  latitude: number;
  longitude: number;
}

export function distanceInMiles(from: Point, to: Point) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const halfChord =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.atan2(Math.sqrt(halfChord), Math.sqrt(1 - halfChord));
}

export const findZipcode = (zipcode: string) =>
  places.find((place) => place.zipcode === zipcode.trim()) ?? findTown(zipcode.trim());

export function findPosition(position: Point): Place | undefined {
  const [nearest] = known
    .map((place) => ({ place, miles: distanceInMiles(position, place) }))
    .sort((a, b) => a.miles - b.miles);
  return nearest && nearest.miles <= REACH ? nearest.place : undefined;
}

/** "500 E Monroe St, Springfield, IL 62701" and "springfield il" both lead to a place; a street alone doesn't. */
export function findAddress(address: string): Place | undefined {
  const zipcode = /\b\d{5}\b(?!.*\b\d{5}\b)/.exec(address)?.[0];
  const byZipcode = zipcode && findZipcode(zipcode);
  if (byZipcode) return byZipcode;
  const words = ` ${address.toLowerCase().replace(/[^a-z0-9]+/g, ' ')} `;
  const named = known.filter((place) => {
    const city = place.city?.toLowerCase().replace(/[^a-z0-9]+/g, ' ');
    return city !== undefined && words.includes(` ${city} `);
  });
  const inState = named.find(
    ({ state }) =>
      words.includes(` ${state.toLowerCase()} `) || words.includes(` ${STATE_NAMES[state]?.toLowerCase()} `),
  );
  return inState ?? named[0];
}

export const placeName = ({ city, state }: Place) => (city ? `${city}, ${state}` : '');
