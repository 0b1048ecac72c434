import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { hashPassword } from '../../people/passwords';
import { challenges } from '../../session/challenges';
import { mailLinks } from '../../session/mailLinks';
import { requireGoodPassword } from './signUp';

const usedUp = () =>
  page(
    'This link no longer works',
    html`<p>It was used before or is too old. Ask for a new one in the app.</p>`,
    410,
  );

/** Where the links of the sign-in mails lead. */
export const mailPages: readonly Route[] = [
  {
    method: 'GET',
    path: '/confirm-email/:token',
    handle: (_request, { token = '' }, { world }) => {
      const link = mailLinks(world).use('confirm-email', token);
      const person = link && world.people.find(link.userId);
      if (!person) return usedUp();
      person.emailConfirmed = true;
      if (person.secondStep === 'confirmEmail') person.secondStep = undefined;
      if (link.challengeId) challenges(world).solve(link.challengeId, person.id);
      return page('E-mail address confirmed', html`<p>Thank you. You can go back to the app now.</p>`);
    },
  },
  {
    method: 'GET',
    path: '/reset-password/:token',
    handle: (_request, { token = '' }, { world }) => {
      if (!mailLinks(world).isOpen('reset-password', token)) return usedUp();
      return page(
        'Choose a new password',
        html`<form method="post">
          <label for="password">New password (at least 6 characters)</label>
          <input id="password" name="password" type="password" autocomplete="new-password" minlength="6" required>
          <p><button>Save password</button></p>
        </form>`,
      );
    },
  },
  {
    method: 'POST',
    path: '/reset-password/:token',
    handle: async (request, { token = '' }, { world, sessions }) => {
      const password = new URLSearchParams(await request.text()).get('password') ?? '';
      requireGoodPassword(password);
      const link = mailLinks(world).use('reset-password', token);
      const person = link && world.people.find(link.userId);
      if (!person) return usedUp();
      person.passwordHash = hashPassword(password);
      sessions.endAllOf(person.id);
      return page('Password saved', html`<p>You can log in with your new password now.</p>`);
    },
  },
];
