import type { SearchParam } from '@/graphql/generated/schema';

/** What a feed is asked for, by name. */
export const readParameters = (
  given: readonly SearchParam[] | null | undefined,
): ReadonlyMap<string, string> => new Map((given ?? []).map(({ key, value }) => [key, value ?? '']));
