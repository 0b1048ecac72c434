import { HEADER_SESSION_ID } from '@/config/headers/names';
import type { RequestContext } from '../../context';
import { unauthenticated } from '../../errors';
import { worldState } from '../../world';

type Asker = Pick<RequestContext, 'world' | 'headers' | 'caller'>;

/**
 * Ids of categories, the most preferred first: by person or, as the first steps come before the first log-in, by the
 * app's session.
 */
const choices = worldState(
  // Maya Torres (`buyer`): sports and musical instruments.
  () => new Map<string, readonly string[]>([['user 101', ['6', '9']]]),
  'interests',
);

const sessionOf = ({ headers }: Asker) => {
  const id = headers.get(HEADER_SESSION_ID);
  return id ? `session ${id}` : undefined;
};

const ownerOf = (asker: Asker) => (asker.caller ? `user ${asker.caller.id}` : sessionOf(asker));

export function interestsOf(asker: Asker): readonly string[] {
  const owner = ownerOf(asker);
  return (owner && choices(asker.world).get(owner)) || [];
}

export function chooseInterests(asker: Asker, ids: readonly string[]) {
  const owner = ownerOf(asker);
  if (!owner) throw unauthenticated();
  choices(asker.world).set(owner, ids);
}

/** Interests that somebody has chosen before the log-in are theirs afterwards. */
export function takeInterestsOver(asker: Asker, personId: number) {
  const session = sessionOf(asker);
  const chosen = session && choices(asker.world).get(session);
  if (!chosen) return;
  choices(asker.world).set(`user ${personId}`, chosen);
  choices(asker.world).delete(session);
}
