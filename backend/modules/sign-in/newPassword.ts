import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { hashPassword, isPassword } from '../../people/passwords';
import { mailLinks } from '../../session/mailLinks';

const SHORTEST = 6;
const LONGEST = 200;
const PAGE = 'reset-password';

export function requireGoodPassword(password: string) {
  if (password.length >= SHORTEST && password.length <= LONGEST) return;
  throw refusal({
    code: 'INVALID_PASSWORD',
    title: 'Please choose another password',
    message: `A password needs at least ${SHORTEST} characters.`,
  });
}

/** Answers the same for unknown addresses, so that nobody learns who has an account. */
export function sendPasswordReset({ world, origin }: RequestContext, email: string) {
  const person = world.people.withEmail(email);
  if (!person?.passwordHash || person.state === 'deleted') return;
  world.outbox.send({
    to: person.email,
    subject: 'Choose a new password',
    text: `Hello ${person.name}, open this link to choose a new password.`,
    link: origin + mailLinks(world).create({ page: PAGE, userId: person.id }),
  });
}

/** Whoever knew the old password is signed out. */
export async function setNewPassword({ world, sessions }: RequestContext, token: string, password: string) {
  requireGoodPassword(password);
  const used = mailLinks(world).findUsed(PAGE, token);
  // Whoever sends the same password once more hasn't heard that it counts already.
  if (used && (await isPassword(password, world.people.get(used.userId).passwordHash))) return;
  const { userId } = mailLinks(world).use(PAGE, token);
  world.people.get(userId).passwordHash = await hashPassword(password);
  sessions.endFor((id) => id === userId);
}

/** Everybody else who knew the old password is signed out. */
export async function changePassword(context: RequestContext, oldPassword: string, newPassword: string) {
  const caller = context.requireUser();
  if (!(await isPassword(oldPassword, caller.passwordHash))) {
    // The new password may be set already, if the answer to the first try got lost.
    if (await isPassword(newPassword, caller.passwordHash)) return;
    throw refusal({
      code: 'INVALID_CURRENT_PASSWORD',
      title: "That didn't work",
      message: 'The current password is wrong.',
    });
  }
  requireGoodPassword(newPassword);
  caller.passwordHash = await hashPassword(newPassword);
  context.sessions.endFor((id) => id === caller.id, context.sessionId);
}
