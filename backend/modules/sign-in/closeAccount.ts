import type { RequestContext } from '../../context';
import { endOffersOf } from '../orders/settle';

/**
 * Signs the caller out everywhere but where they ask for it: there the app logs out by itself. Until then they can ask
 * again, as the answer may have got lost, and delete what they have deactivated.
 */
export function closeAccount(
  { world, sessions, sessionId, requireUser }: RequestContext,
  state: 'deactivated' | 'deleted',
) {
  const ownerId = sessionId && sessions.ownerOf(sessionId);
  const owner = ownerId ? world.people.find(ownerId) : undefined;
  if (owner?.state === state) return;
  const caller = owner?.state === 'deactivated' ? owner : requireUser();
  caller.state = state;
  endOffersOf(caller.id, world);
  sessions.endFor((id) => id === caller.id, sessionId);
  if (state === 'deactivated') return;
  world.outbox.send({
    to: caller.email,
    subject: 'Your account will be deleted',
    text: 'As you asked us to, we are deleting your account and all that we know of you. This takes a few days.',
  });
}
