type Id = string | number | null | undefined;

/** The account that sends the marketplace's own notices. */
const SYSTEM_USER_ID = 2;

/** The API writes the same id here as a number and there as a text. Two missing ids aren't the same. */
export const sameId = (a: Id, b: Id) =>
  a !== undefined && a !== null && b !== undefined && b !== null && String(a) === String(b);

/** A listing has two ids: the item id is all digits, the listing id isn't. */
export const isItemId = (id: Id) => /^\d+$/.test(String(id ?? ''));

export const isSystemUser = (userId: Id) => sameId(userId, SYSTEM_USER_ID);
