import { findZipcode, placeName } from './geocoder';
import { home, places } from './places';
import { STREETS } from './streets';
import { towns } from './towns';

const COUNTRY = 'United States';
const MOST = 5;
const USUAL_NUMBER = '100';

/** A place in two lines: "12 Main St" and "Springfield, IL, United States". */
type Prediction = readonly [title: string, subtitle: string];

/** What somebody may mean who has typed so far: a ZIP code, a town, or a street at home. */
export function predictAddresses(input: string): Prediction[] {
  const text = input.trim().toLowerCase();
  if (text === '') return [];
  const zipcode = findZipcode(text);
  if (zipcode) return [[text, [placeName(zipcode), COUNTRY].filter(Boolean).join(', ')]];

  const [, number = '', street = ''] = /^(\d*)\s*(.*)$/.exec(text) ?? [];
  if (street === '') return [];
  const inStreets = STREETS.filter((name) => name.toLowerCase().startsWith(street)).map(
    (name): Prediction => [`${number || USUAL_NUMBER} ${name}`, `${placeName(home)}, ${COUNTRY}`],
  );
  const names = new Set(
    [...places, ...towns]
      .filter((place) => number === '' && placeName(place).toLowerCase().startsWith(street))
      .map(placeName),
  );
  const inTowns = [...names].map((name): Prediction => {
    const [town = '', state = ''] = name.split(', ');
    return [town, `${state}, ${COUNTRY}`];
  });
  return [...inTowns.slice(0, MOST - 1), ...inStreets].slice(0, MOST);
}
