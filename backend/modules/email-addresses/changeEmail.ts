import type { MultifactorHeaderInfo } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { emailInUse, readEmailAddress } from '../../people/emailAddress';
import { mailLinks } from '../../session/mailLinks';
import { sendConfirmation } from '../sign-in/signUp';
import { demandSecondFactor } from './secondFactor';

const PAGE = 'new-email';

/** Mails a link. Until it is opened the account keeps its address, and nothing is confirmed. */
export function changeEmail(context: RequestContext, text: string, proof?: MultifactorHeaderInfo | null) {
  const { world, origin } = context;
  const caller = context.requireUser();
  const email = readEmailAddress(text);
  const links = mailLinks(world);
  if (email === caller.email) {
    links.withdraw(PAGE, caller.id);
    return sendConfirmation(context, caller);
  }
  if (!caller.emailConfirmed) {
    throw refusal({
      code: 'CHANGE_EMAIL_DISALLOWED',
      title: 'Verification required',
      message: `Please verify ${caller.email} before you change it. This helps us to keep your account safe.`,
    });
  }
  if (world.people.withEmail(email)) throw emailInUse();
  demandSecondFactor(context, proof, email);
  // Earlier links end: a mistyped address may be a stranger's, who must not get the account.
  links.withdraw(PAGE, caller.id);
  world.outbox.send({
    to: email,
    subject: 'Confirm your new email address',
    text: `Hello ${caller.name}, please confirm that you want to use this address from now on.`,
    link: origin + links.create({ page: PAGE, userId: caller.id, email }),
  });
}

export const newEmailPage: Route = {
  method: 'GET',
  path: `/${PAGE}/:token`,
  handle: (_request, { token = '' }, { world }) => {
    const { userId, email = '' } = mailLinks(world).use(PAGE, token);
    // The address may have been taken by a new account in the meantime.
    if (world.people.withEmail(email)) throw emailInUse();
    Object.assign(world.people.get(userId), { email, emailConfirmed: true });
    return page('Email address changed', html`<p>Thank you. You can go back to the app now.</p>`);
  },
};
