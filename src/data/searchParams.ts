import type { SearchParam } from '@/graphql/generated/schema';

type Values = Record<string, string | number | boolean | null | undefined>;

/**
 * Search parameters as the operations take them. The order doesn't depend on how the record was put together, so
 * that the same search is the same request. What has no value isn't sent.
 */
export const orderSearchParams = (params: Values): SearchParam[] =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .sort(([a], [b]) => Number(a > b) - Number(a < b))
    .map(([key, value]) => ({ key, value: String(value) }));
