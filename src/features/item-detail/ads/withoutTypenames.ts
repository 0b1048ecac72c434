/** An answer as it can be sent back: the server refuses the names that the client has added. */
export function withoutTypenames<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(withoutTypenames) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).filter(([name]) => name !== '__typename');
  return Object.fromEntries(entries.map(([name, inner]) => [name, withoutTypenames(inner)])) as Value;
}
