import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { challenges } from '../../session/challenges';
import { mailLinks } from '../../session/mailLinks';
import { setNewPassword } from './newPassword';

/** Where the links of the sign-in mails lead. */
export const mailPages: readonly Route[] = [
  {
    method: 'GET',
    path: '/confirm-email/:token',
    handle: (_request, { token = '' }, { world }) => {
      const { userId, challengeId } = mailLinks(world).use('confirm-email', token);
      const person = world.people.get(userId);
      person.emailConfirmed = true;
      if (person.secondStep === 'confirmEmail') person.secondStep = undefined;
      if (challengeId) challenges(world).solve(challengeId, userId);
      return page('Email address confirmed', html`<p>Thank you. You can go back to the app now.</p>`);
    },
  },
  {
    method: 'GET',
    path: '/reset-password/:token',
    handle: (_request, { token = '' }, { world }) => {
      mailLinks(world).read('reset-password', token);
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
    handle: async (request, { token = '' }, context) => {
      const form = new URLSearchParams(await request.text());
      await setNewPassword(context, token, form.get('password') ?? '');
      return page('Password saved', html`<p>You can log in with your new password now.</p>`);
    },
  },
];
