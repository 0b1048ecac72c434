import { FeedContentType } from '@/config/FeedContentType';
import type { SearchLocation } from '@/state/slices/SearchLocation';

/** Search parameters of a feed or search, by name. */
export type SearchParams = Record<string, string>;

/** An entry without a value removes the parameter. */
export type SearchParamUpdates = Record<string, string | undefined>;

/** Whether parameters ask for jobs, as those of links and of the jobs tab do. */
export const hasJobsFeedParams = (params: SearchParamUpdates = {}) =>
  [params.QUERY_SOURCE, params.vertical].some((value) => value?.toLowerCase() === 'jobs');

export const getFeedContentType = (params?: SearchParamUpdates) =>
  hasJobsFeedParams(params) ? FeedContentType.Jobs : FeedContentType.Default;

export const isJobsFeedContentType = (type?: FeedContentType) => type === FeedContentType.Jobs;

/** The typed keyword; absent while people browse. */
export const getSearchKeyword = ({ query, q }: SearchParams) => query || q;

export const withoutEmptyValues = (params: SearchParamUpdates): SearchParams =>
  Object.fromEntries(Object.entries(params).flatMap(([key, value]) => (value ? [[key, value]] : [])));

/** The place around which a feed looks, as its parameters. */
export const placeParams = (place: SearchLocation | undefined): SearchParamUpdates =>
  place ? { lat: String(place.lat), lon: String(place.lon), zipcode: place.zipcode } : {};
