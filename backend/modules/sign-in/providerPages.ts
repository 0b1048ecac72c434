import { readJson } from '../../http/readJson';
import { json } from '../../http/respond';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { IDENTITIES, providers, readProvider } from './providers';

const PATH = '/provider-sign-in';

/** The providers' own page, and what their packages in the app ask. */
export const providerPages: readonly Route[] = [
  {
    method: 'POST',
    path: PATH,
    handle: async (request, _params, { world, origin }) => {
      const { provider, state } = await readJson(request);
      const { id, key } = providers(world).ask(
        readProvider(provider),
        typeof state === 'string' ? state : undefined,
      );
      return json({ page: `${origin}${PATH}/${id}`, key });
    },
  },
  {
    method: 'POST',
    path: `${PATH}-outcome`,
    handle: async (request, _params, { world }) => {
      const { key } = await readJson(request);
      return json(providers(world).takeOutcome(String(key)));
    },
  },
  {
    method: 'GET',
    path: `${PATH}/:id`,
    handle: (_request, { id = '' }, { world }) => {
      const { provider } = providers(world).question(id);
      return page(
        `Sign in with ${provider}`,
        html`<p>This page stands for ${provider}. Who are you there?</p>
          <form method="post">
            ${IDENTITIES.map(
              ({ id: identity, name, email }) =>
                html`<p><button name="choice" value="${identity}">${name} (${email})</button></p>`,
            )}
            <p><label><input type="checkbox" name="email" checked style="min-height: 0"> Share my email address</label></p>
            <p>
              <button class="quiet" name="choice" value="cancel">Cancel</button>
              <button class="quiet" name="choice" value="fail">Let it fail</button>
            </p>
          </form>`,
      );
    },
  },
  {
    method: 'POST',
    path: `${PATH}/:id`,
    handle: async (request, { id = '' }, { world }) => {
      const answer = new URLSearchParams(await request.text());
      providers(world).answer(id, answer.get('choice') ?? '', answer.has('email'));
      return page(
        'Done',
        html`<p>You can go back to the app now.</p>
          <script>sendToApp('done');</script>`,
      );
    },
  },
];
