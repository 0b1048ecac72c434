import { notFound } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { requirePageCaller } from '../../session/pageCaller';
import { listings } from '../listings/listings';
import { formatPrice } from '../listings/price';
import { payments, payoutOf } from './payments';

/** What was paid for an item, for the two whom it concerns. */
export const receiptPage: Route = {
  method: 'GET',
  path: '/payments/:paymentId/receipt',
  handle: (request, { paymentId = '' }, context) => {
    const { world } = context;
    const reader = requirePageCaller(request, context);
    const payment = payments(world).find(paymentId);
    if (!payment || ![payment.buyerId, payment.sellerId].includes(reader.id)) {
      throw notFound('We don’t know this receipt.');
    }
    const isSeller = payment.sellerId === reader.id;
    const other = world.people.find(isSeller ? payment.buyerId : payment.sellerId);
    const lines = isSeller
      ? [
          ['Item', payment.price],
          ['Fees', -payment.fees],
          ['You get', payoutOf(payment)],
        ]
      : [
          ['Item', payment.price],
          ['Shipping', payment.shipping],
          ['Total', payment.price + payment.shipping],
        ];
    return page(
      'Receipt',
      html`
        <h2>${listings(world).find(payment.itemId)?.title ?? 'Item'}</h2>
        <p>${isSeller ? 'Bought by' : 'Sold by'} ${other?.name ?? 'somebody without an account'}
          on ${new Date(payment.date).toLocaleDateString('en-US', { dateStyle: 'long' })}</p>
        ${lines.map(([name, dollars]) => html`<p>${String(name)}: <strong>${formatPrice(Number(dollars))}</strong></p>`)}
        <p>Payment ${payment.uuid}</p>`,
    );
  },
};

export const trackingPage: Route = {
  method: 'GET',
  path: '/tracking/:number',
  handle: (_, { number = '' }) =>
    page(
      'Track your package',
      html`<p>Parcel ${number} is on its way.</p><p>The carrier’s page would stand here.</p>`,
    ),
};
