import type { RequestContext } from '../context';
import type { Person } from './person';

/** A field that people read of themselves only. For everybody else it is null, whatever operation leads there. */
export const ownOnly =
  <Value>(read: (person: Person, context: RequestContext) => Value) =>
  (person: Person, _: unknown, context: RequestContext): Value | null =>
    context.caller?.id === person.id ? read(person, context) : null;
