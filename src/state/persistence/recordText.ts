/** A record is the JSON text of an object whose members are JSON texts again. */
export type RecordMembers = Record<string, string>;
