import type { RequestContext } from '../../context';
import { endOffersOf } from '../orders/settle';

/** Signs the caller out everywhere but where they ask for it: there the app logs out by itself. */
export function closeAccount(
  { world, sessions, sessionId, requireUser }: RequestContext,
  state: 'deactivated' | 'deleted',
) {
  const caller = requireUser();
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
