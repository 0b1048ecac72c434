type PlainObject = Record<string, unknown>;

const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The overrides win; records on both sides are merged member by member, lists are replaced whole. Null, as servers
 * send it for what they don't know, overrides nothing.
 */
export function deepMerge<Base extends object>(base: Base, overrides: object): Base {
  const merged = { ...base } as PlainObject;
  for (const [key, value] of Object.entries(overrides)) {
    const current = merged[key];
    if ((value === null || value === undefined) && current !== undefined) continue;
    merged[key] = isPlainObject(current) && isPlainObject(value) ? deepMerge(current, value) : value;
  }
  return merged as Base;
}
