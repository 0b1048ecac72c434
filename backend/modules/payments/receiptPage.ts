import { notFound } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { requirePageCaller } from '../../session/pageCaller';
import { discussions } from '../chat/discussions';
import { listings } from '../listings/listings';
import { formatPrice } from '../listings/price';
import type { Sale } from '../orders/sale';
import { sales } from '../orders/sales';
import { type Payment, payments, payoutOf, statusOf } from './payments';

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
    const sale = sales(world).paidWith(paymentId);
    const chat = sale && discussions(world).between(sale.buyerId, sale.sellerId, sale.listingId);
    // Buyers without a chat get a link that begins one.
    const chatPath = chat ? `/${chat.id}` : !isSeller && sale && `?listingId=${sale.listingId}`;
    const lines = isSeller
      ? [
          ['Item', payment.price],
          ['Fees', -payment.fees],
          ...(payment.isRefunded ? [['Paid back', -payment.price]] : []),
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
        ${lines.map(([name, dollars]) => html`<p>${String(name)}: <strong>${writeAmount(Number(dollars))}</strong></p>`)}
        <p>${isSeller ? statusOf(payment, sale, world) : parcelState(payment, sale)}</p>
        ${
          !isSeller &&
          sale?.delivered &&
          !payment.isRefunded &&
          html`<p><a href="ldapp://shipping/returns/${sale.id}/buyer">${sale.refund ? 'Your refund request' : 'Is it as described?'}</a></p>`
        }
        ${chatPath && html`<p><a href="ldapp://chat${chatPath}">Write to ${other?.name}</a></p>`}`,
    );
  },
};

/** Sums of nothing read "$0": "Free" is a price. */
const writeAmount = (dollars: number) => (dollars === 0 ? '$0' : formatPrice(dollars));

function parcelState({ uuid, isRefunded }: Payment, sale: Sale | undefined) {
  if (isRefunded) return 'You have your money back';
  if (sale?.delivered) return 'Delivered';
  if (sale?.shipped) return html`On its way. <a href="/tracking/${uuid}">Track package</a>`;
  return 'Paid, and sent within three days';
}

export const trackingPage: Route = {
  method: 'GET',
  path: '/tracking/:number',
  handle: (_, { number = '' }) =>
    page(
      'Track your package',
      html`<p>Parcel ${number} is on its way.</p><p>The carrier’s page would stand here.</p>`,
    ),
};
