import { notFound } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { PARTNER_PAGE, partners } from './partners';

/** The partner's own page, which the app shows in a frame, and the one that tells businesses about services. */
export const servicePages: readonly Route[] = [
  {
    method: 'GET',
    path: `${PARTNER_PAGE}/:id`,
    handle: (_request, { id }) => {
      const partner = partners.find((one) => one.id === id);
      if (!partner) throw notFound('This provider has left.');
      return page(
        partner.name,
        html`<p>This page stands for the partner's. Here you would say what you need done, and when.</p>
          <label for="request">What do you need?</label>
          <input id="request" placeholder="Three rooms, next week">
          <p><button onclick="sendToApp('done')">Done</button></p>`,
      );
    },
  },
  {
    method: 'GET',
    path: '/services/learn-more',
    handle: () =>
      page(
        'Post a service',
        html`<p>Offer what you do best to people within 30 miles. Listings run for 30 days.</p>
          <p>Is your trade missing? <a href="/support/contact-us/">Tell us</a>, and we add it.</p>`,
      ),
  },
];
