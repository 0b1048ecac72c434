/** The name under which an enum holds a value. */
export const getEnumKeyByEnumValue = <Value extends string | number>(
  members: Record<string, Value>,
  value: Value,
): string | undefined => Object.keys(members).find((key) => members[key] === value);
