import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { listings } from '../listings/listings';
import { plainPrice } from '../listings/price';
import { paymentMethods } from '../payments/paymentMethods';
import { DELIVERY_DAYS, type MerchantOrder } from './order';
import { daysAfter, writeTime } from './times';

const AVATAR = { width: 168, height: 168 };

const line = (name: string, dollars: number) => ({ name, value: plainPrice(dollars), currency: 'USD' });

export function describeOrder(order: MerchantOrder, { world, origin }: RequestContext): Answered<'Order'> {
  const { price, shipping, shipped, address } = order;
  const start = order.purchased ?? world.clock.now();
  return {
    orderId: order.id,
    sellerId: String(order.sellerId),
    listingId: order.listingId,
    lineItemId: `${order.id}-1`,
    orderState: order.state,
    createdTimeStamp: writeTime(order.purchased ?? order.created),
    buyerDetails: {
      userId: order.buyerId,
      address: address && { ...address, country: 'US', type: 'SHIPPING' },
    },
    paymentDetail: {
      paymentMethod: paymentMethods(world).find(order.buyerId, order.paymentMethodId ?? ''),
    },
    buyerOrderDetails: {
      orderSubTotal: line('Subtotal', price),
      fees: [line('Shipping', shipping)],
      orderTotal: line('Total', price + shipping),
    },
    estimatedDelivery: {
      minDeliveryTimestamp: writeTime(daysAfter(start, DELIVERY_DAYS.from)),
      maxDeliveryTimestamp: writeTime(daysAfter(start, DELIVERY_DAYS.to)),
    },
    fulfillment: {
      trackingDetails: {
        trackingUrl: shipped && order.hasTracking ? `${origin}/tracking/${order.id}` : null,
      },
    },
  };
}

export function describeReceipt(order: MerchantOrder, context: RequestContext): Answered<'OrderReceipt'> {
  const { world, origin } = context;
  const store = world.people.get(order.sellerId);
  return {
    order: describeOrder(order, context),
    receiptStatus: {
      canContactSeller: order.state === 'DELIVERED' || (order.state === 'SHIPPED' && !order.hasTracking),
      canRequestRefund: order.delivered !== undefined,
      ...describeWay(order),
    },
    listing: listings(world).find(order.listingId),
    sellerProfile: {
      id: String(store.id),
      storeName: store.name,
      emailAddress: store.email,
      ratingSummary: store.rating,
      avatar: store.picture ? { small: { url: pictureAddress(origin, store.picture, AVATAR) } } : null,
    },
  };
}

const write = (moment: number) =>
  new Date(moment).toLocaleDateString('en-US', { weekday: 'short', month: 'short', day: 'numeric' });

function describeWay({ purchased = 0, shipped, delivered, canceled }: MerchantOrder) {
  const way = [
    { state: 'PURCHASED', title: 'Ordered', moment: purchased },
    { state: 'SHIPPED', title: 'Shipped', moment: shipped },
    { state: 'DELIVERED', title: 'Delivered', moment: delivered },
  ] as const;
  const past = way.flatMap(({ moment, ...milestone }) =>
    moment === undefined ? [] : [{ ...milestone, subTitle: write(moment) }],
  );
  if (canceled !== undefined) {
    const milestone = {
      state: 'CANCELED',
      title: 'Canceled',
      subTitle: `${write(canceled)}. You have your money back.`,
    } as const;
    return { previousStatuses: [...past, milestone], nextStatuses: [] };
  }
  const expected = `Expected by ${write(daysAfter(purchased, DELIVERY_DAYS.to))}`;
  return {
    previousStatuses: past,
    nextStatuses: way
      .filter(({ moment }) => moment === undefined)
      .map(({ state, title }) => ({ state, title, subTitle: state === 'DELIVERED' ? expected : undefined })),
  };
}
