import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Place } from './places';

interface Region {
  place: Place;
  zipcodes: string[];
}

/**
 * The country's larger towns, and without a name what lies between them: "MA,42.38,-72.51,Amherst,01002-04".
 * Made from the npm package "zipcodes" 8.0.0, Copyright (c) 2007 Dav Glass, BSD licence.
 */
const regions: readonly Region[] = readFileSync(join(__dirname, 'towns.csv'), 'utf8')
  .trim()
  .split('\n')
  .map((line) => {
    const [state = '', latitude, longitude, city, ranges = ''] = line.split(',');
    const zipcodes = ranges.split(' ').flatMap(readRange);
    const zipcode = zipcodes[0] ?? '';
    const position = { latitude: Number(latitude), longitude: Number(longitude) };
    return { place: { zipcode, city: city || undefined, state, ...position }, zipcodes };
  });

/** "01002-04" stands for three codes. */
function readRange(range: string): string[] {
  const [first = '', end = first.slice(3)] = range.split('-');
  const count = Number(end) - Number(first.slice(3)) + 1;
  return Array.from({ length: count }, (_, index) => String(Number(first) + index).padStart(5, '0'));
}

const byZipcode = new Map(regions.flatMap(({ place, zipcodes }) => zipcodes.map((code) => [code, place])));

export const towns = regions.map(({ place }) => place).filter(({ city }) => city);

export function findTown(zipcode: string): Place | undefined {
  const place = byZipcode.get(zipcode);
  return place && { ...place, zipcode };
}
