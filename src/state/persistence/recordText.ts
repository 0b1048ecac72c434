/** A record is the JSON text of an object whose members are JSON texts again. */
export type RecordMembers = Record<string, string>;

export function parseJson<Value>(text: string | null | undefined): Value | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return undefined;
  }
}
