import type { RequestContext } from '../context';
import type { Person } from './person';

/** A field that people read of themselves only. For everybody else it is null, whatever operation leads there. */
export const ownOnly =
  <Value>(read: (person: Person) => Value) =>
  (person: Person, _: unknown, { caller }: RequestContext): Value | null =>
    caller?.id === person.id ? read(person) : null;
