import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { listings } from '../listings/listings';
import { plainPrice } from '../listings/price';
import { merchantOrders } from '../orders/merchantOrders';
import { sales } from '../orders/sales';
import { paymentMethods } from './paymentMethods';
import { costOf, payments, payoutOf, statusOf } from './payments';
import { payouts } from './payouts';

const THUMBNAIL = { width: 160, height: 160 };

export const listInfoNeeded = (steps: readonly string[]) =>
  steps.map((step) => ({ actionPath: `payments/identity/${step}/` }));

export function describeAccount({ world, requireUser }: RequestContext): Answered<'PaymentAccount'> {
  const { id } = requireUser();
  const { depositMethods, isInstant, identitySteps } = payouts(world).of(id);
  const waiting = payments(world)
    .of(id)
    .filter(({ sellerId, isPending }) => sellerId === id && (isPending || !depositMethods.length));
  return {
    balance: plainPrice(waiting.reduce((sum, payment) => sum + payoutOf(payment), 0)),
    infoNeeded: listInfoNeeded(identitySteps),
    paymentAccountDetails: { instantPayoutEnabled: isInstant },
    depositMethods: depositMethods.map(({ uuid, type, lastFour }, index) => ({
      uuid,
      type,
      lastFour,
      default: index === 0,
      supportsInstantPayouts: type === 'card',
    })),
    paymentMethods: paymentMethods(world).of(id),
  };
}

/** Each side reads what it has paid or gets, and not what the other does. */
export function describeHistory(context: RequestContext): readonly Answered<'PaymentHistoryEntry'>[] {
  const { world, origin, requireUser } = context;
  const caller = requireUser();
  return payments(world)
    .of(caller.id)
    .map((payment) => {
      const listing = listings(world).find(payment.itemId);
      const isSeller = payment.sellerId === caller.id;
      const picture = listing?.pictures[0];
      return {
        orderId: payment.orderId,
        // Payments to a store are known to their buyer by the order.
        paymentUUID: payment.orderId && !isSeller ? undefined : payment.uuid,
        // The list knows only what was sold and bought, and would leave a sale that came to nothing among them.
        itemTitle: listing && payment.isRefunded ? `${listing.title} (paid back)` : listing?.title,
        itemImageUrl: picture && pictureAddress(origin, picture, THUMBNAIL),
        sellerId: payment.sellerId,
        purchaseDate: new Date(payment.date).toISOString(),
        purchaseAmount: isSeller ? null : plainPrice(costOf(payment)),
        payoutAmount: isSeller ? plainPrice(payoutOf(payment)) : null,
        isShippingTransaction: true,
        isPaymentPending: payment.isPending,
      };
    });
}

export function describePayment(paymentId: string, context: RequestContext): Answered<'PaymentDetail'> {
  const { world, origin, requireUser } = context;
  const caller = requireUser();
  const payment = payments(world).find(paymentId);
  if (payment?.sellerId !== caller.id) throw notFound('We don’t know this payment.');
  const buyer = world.people.find(payment.buyerId);
  const parcel = payment.orderId
    ? merchantOrders(world).find(payment.orderId)
    : sales(world).paidWith(paymentId);
  return {
    viewInfo: { statusTitle: statusOf(payment, parcel, world) },
    paymentInfo: {
      uuid: payment.uuid,
      itemPrice: plainPrice(payment.price),
      fees: plainPrice(payment.fees),
      payoutAmount: plainPrice(payoutOf(payment)),
    },
    shippingInfo: {
      buyerId: payment.buyerId,
      buyerName: buyer?.name,
      buyerImageUrl: buyer?.picture && pictureAddress(origin, buyer.picture, THUMBNAIL),
      trackingUrl: parcel?.shipped ? `${origin}/tracking/${payment.uuid}` : null,
    },
    listing: listings(world).find(payment.itemId),
  };
}
