import { text } from '../../http/respond';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { captchas } from '../../session/captchas';

/** Stands in for the captcha provider: one button, which hands a new token to the app. */
export const captchaPages: readonly Route[] = [
  {
    method: 'GET',
    path: '/captcha',
    handle: () =>
      page(
        'Are you human?',
        html`<p><button id="solve">I'm not a robot</button></p>
          <p role="status"></p>
          <script>
            document.querySelector('#solve').onclick = async () => {
              const answer = await fetch('/captcha', { method: 'POST' });
              if (answer.ok) sendToApp(await answer.text());
              document.querySelector('[role=status]').textContent = answer.ok ? 'Thank you.' : 'Please try again.';
            };
          </script>`,
      ),
  },
  {
    method: 'POST',
    path: '/captcha',
    handle: (_request, _params, { world }) => text(captchas(world).create()),
  },
];
