import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';

interface IdentityCheck {
  applicantId: string;
  /** When the photos were handed in; milliseconds. */
  submitted?: number;
}

/** As long as the outside service looks at the photos. */
export const CHECK_SECONDS = 15;

/** By person: the latest check of who they are. The shop has long been through it. */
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
