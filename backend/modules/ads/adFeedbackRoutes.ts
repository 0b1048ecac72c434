import { ConnectionLost } from '../../http/nodeServer';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { worldState } from '../../world';
import { adFeedback } from './adChoices';

/** Reports to advertisers, counted by ad and event. */
export const heard = worldState(() => new Map<string, number>());

/** Plays the advertisers' own servers, and shows what they have been told. */
export const adFeedbackRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: '/ads/feedback/:event/:adId',
    handle: (_request, { event, adId }, { world }) => {
      if (world.setting(adFeedback) !== adFeedback.options[0]) throw new ConnectionLost();
      const key = `${adId}: ${event}`;
      heard(world).set(key, (heard(world).get(key) ?? 0) + 1);
      return new Response(null, { status: 204 });
    },
  },
  {
    method: 'GET',
    path: '/ads/feedback',
    handle: (_request, _params, { world }) =>
      page(
        'What advertisers have been told',
        html`<ul>${[...heard(world)].map(([key, count]) => html`<li>${key} (${count})</li>`)}</ul>`,
      ),
  },
];
