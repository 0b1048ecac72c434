import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';

interface IdentityCheck {
  applicantId: string;
  /** When the photos were handed in; milliseconds. */
  submitted?: number;
}

/** Identity checks take this long at the outside service. */
export const CHECK_SECONDS = 15;

/** The latest identity check of each person. The shop has long passed its own. */
export const identityChecks = worldState(
  ({ people }) =>
    new Map<number, IdentityCheck>([[people.named('shop').id, { applicantId: '', submitted: 0 }]]),
  'identityChecks',
);

export function identityStatusOf({ id }: Person, world: World) {
  const submitted = identityChecks(world).get(id)?.submitted;
  if (submitted === undefined) return 'JOIN_CERTALO';
  return submitted > world.clock.ago({ seconds: CHECK_SECONDS }) ? 'CERTALO_PENDING' : 'CERTALO_VERIFIED';
}
