import { type FieldPolicy, isReference, type KeyArgsFunction, type StoreObject } from '@apollo/client/cache';
import { canonicalStringify } from '@apollo/client/utilities';

type Args = NonNullable<Parameters<KeyArgsFunction>[0]>;
type ReadField = Parameters<NonNullable<Exclude<FieldPolicy['merge'], boolean>>>[2]['readField'];
type Page = Record<string, unknown>;

interface PagedField {
  /** Arguments that tell lists apart. Not the cursor: a later page would start a list of its own. */
  keyArgs: FieldPolicy['keyArgs'];
  /** The cursor of a request for a page after the first. */
  getCursor: (args: Args) => unknown;
  /** The lists that grow with every page. All else comes from the newest answer. */
  lists: readonly string[];
}

/** What tells the entries of a list apart where the cache knows no id of theirs: a field, or a record's own id. */
const idFields = [
  'id',
  'tileId',
  'moduleId',
  'targetName',
  'userId',
  'itemId',
  'userProfile',
  'followingUser',
  'followsUser',
  'performanceMetaData',
];

function getId(value: unknown, readField: ReadField): string | undefined {
  if (isReference(value)) return value.__ref;
  if (typeof value !== 'object' || value === null) return String(value);
  for (const name of idFields) {
    const id = readField(name, value as StoreObject);
    if (id) return getId(id, readField);
  }
  return undefined;
}

const asList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** Appends what isn't there yet: pages overlap when the server's list has changed in between. */
export function joinById(existing: unknown, incoming: unknown, readField: ReadField) {
  const held = asList(existing);
  const heldIds = new Set(held.map((item) => getId(item, readField)));
  heldIds.delete(undefined);
  return [...held, ...asList(incoming).filter((item) => !heldIds.has(getId(item, readField)))];
}

/** A root field whose answer comes in pages. A request without a cursor starts the list anew. */
export const pagedField = ({ keyArgs, getCursor, lists }: PagedField): FieldPolicy<Page> => ({
  keyArgs,
  merge(existing, incoming, { args, readField }) {
    if (!existing || !args || !getCursor(args)) return incoming;
    const joined = lists.map((name) => [name, joinById(existing[name], incoming[name], readField)]);
    return { ...existing, ...incoming, ...Object.fromEntries(joined) };
  },
});

/** One list for each content of `input`, whatever page of it is asked for. */
export const inputWithoutCursor: KeyArgsFunction = (args) => {
  const { pageCursor: _, ...input } = args?.input ?? {};
  return canonicalStringify(input);
};
