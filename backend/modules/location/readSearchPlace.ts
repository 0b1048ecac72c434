import type { ModularFeedInput } from '@/graphql/generated/schema';
import { readParameters } from '../feed/readParameters';
import { findZipcode } from './geocoder';
import { home } from './places';

/** Where a feed is looked at. Who hasn't said where they are is taken to be at home. */
export function readSearchPlace(searchParams: ModularFeedInput['searchParams']) {
  const parameters = readParameters(searchParams);
  const [latitude, longitude] = ['lat', 'lon'].map((name) => Number.parseFloat(parameters.get(name) ?? ''));
  if (Number.isFinite(latitude) && Number.isFinite(longitude)) {
    return { latitude: Number(latitude), longitude: Number(longitude) };
  }
  return findZipcode(parameters.get('zipcode') ?? '') ?? home;
}
