import type { EventParams } from './logEvent';

/** Fields that may lack a value, as the server's records do; such a parameter isn't sent. */
export type Maybe<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

const toSnakeCase = (name: string) => name.replace(/[A-Z]+/g, (letters) => `_${letters.toLowerCase()}`);

/** The parameters under which a record is sent: `adRequestId` becomes `ad_request_id`. */
export const toEventParams = (record: EventParams): EventParams =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [toSnakeCase(name), value]));
