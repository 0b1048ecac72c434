import type { ModularFeedInput } from '@/graphql/generated/schema';
import { readParameters } from '../feed/readParameters';
import { findZipcode } from './geocoder';
import { home } from './places';

/** The place of a feed: the home town for people who haven't said where they are. */
export function readSearchPlace(searchParams: ModularFeedInput['searchParams']) {
  const parameters = readParameters(searchParams);
  const [latitude, longitude] = ['lat', 'lon'].map((name) => Number.parseFloat(parameters.get(name) ?? ''));
  if (Number.isFinite(latitude) && Number.isFinite(longitude)) {
    return { latitude: Number(latitude), longitude: Number(longitude) };
  }
  return findZipcode(parameters.get('zipcode') ?? '') ?? home;
}
