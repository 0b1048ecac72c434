import type { FeedAnswer } from './useFeedQuery';

/** Pages overlap when the server's list has changed in between. Entries without an id can't be told apart. */
function withoutRepeats<T>(entries: readonly T[], idOf: (entry: T) => string) {
  const known = new Set<string>();
  return entries.filter((entry) => {
    const id = idOf(entry);
    if (known.has(id)) return false;
    if (id) known.add(id);
    return true;
  });
}

/** Joins the first page of a feed with those after it. */
export function joinPages(first: FeedAnswer, further: readonly FeedAnswer[]): FeedAnswer {
  const newest = further.at(-1);
  if (!newest) return first;
  const pages = [first, ...further];
  return {
    ...first,
    pageCursor: newest.pageCursor,
    debugInformation: newest.debugInformation && {
      ...newest.debugInformation,
      rankedListings: pages.flatMap(({ debugInformation }) => debugInformation?.rankedListings ?? []),
    },
    looseTiles: withoutRepeats(
      pages.flatMap(({ looseTiles }) => looseTiles ?? []),
      ({ tileId }) => tileId,
    ),
    modules: withoutRepeats(
      pages.flatMap(({ modules }) => modules ?? []),
      ({ moduleId }) => moduleId,
    ),
  };
}
