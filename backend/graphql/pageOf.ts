const PAGE = 20;

interface Page<Entry> {
  page: Entry[];
  /** Null on the last page. */
  nextPageCursor: string | null;
}

/**
 * A page of a list. The cursor names the last entry that the app has, so that new ones in front of it move nothing.
 * If that entry is gone, the list begins anew: the app joins pages by id.
 */
export function pageOf<Entry>(
  entries: readonly Entry[],
  cursor: string | null | undefined,
  idOf: (entry: Entry) => string | number,
  size = PAGE,
): Page<Entry> {
  const first = cursor ? entries.findIndex((entry) => String(idOf(entry)) === cursor) + 1 : 0;
  const page = entries.slice(first, first + size);
  const last = first + size < entries.length ? page.at(-1) : undefined;
  return { page, nextPageCursor: last === undefined ? null : String(idOf(last)) };
}
