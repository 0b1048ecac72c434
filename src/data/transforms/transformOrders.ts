import type { OrderFragment } from '@/graphql/generated/orders';
import type { EditedShippingTransactionFragment } from '@/graphql/generated/shipping-changes';
import type { ShippingTransactionFragment } from '@/graphql/generated/shipping-transaction';
import { CommerceOrderType, createDefaultOrder, type Order } from './createDefaultOrder';

type ConsumerOrder = ShippingTransactionFragment &
  Partial<EditedShippingTransactionFragment> & { paymentId?: string | null };

/** An answer may lack its order, and then there is nothing to show. */
type Answer<T> = { order?: T | null } | null | undefined;

type Line = { name?: string | null; value?: string | null } | null | undefined;

const toLine = (line: Line) => ({ name: line?.name ?? null, value: line?.value ?? null });

function toAddress(address: Order['sellerAddress'] | undefined) {
  if (!address) return null;
  const { name, street1, street2, city, state, zip } = address;
  return { name, street1, street2, city, state, zip };
}

function toPaymentMethod(method: NonNullable<OrderFragment['paymentDetail']>['paymentMethod'] | undefined) {
  return method ? { id: method.uuid, type: method.type, creditCard: method.creditCard } : null;
}

/** An order from a store. */
export function transformMerchantOrderResponse(answer: { order: OrderFragment }): Order;
export function transformMerchantOrderResponse(answer: Answer<OrderFragment>): Order | undefined;
export function transformMerchantOrderResponse(answer: Answer<OrderFragment>): Order | undefined {
  const order = answer?.order;
  if (!order) return undefined;
  const { orderSubTotal, orderTotal, fees } = order.buyerOrderDetails ?? {};
  return {
    ...createDefaultOrder(),
    type: CommerceOrderType.Merchant,
    orderId: order.orderId,
    orderState: order.orderState,
    sellerId: order.sellerId,
    listingId: order.listingId,
    lineItemId: order.lineItemId,
    buyerDetails: {
      userId: order.buyerDetails?.userId ?? null,
      address: toAddress(order.buyerDetails?.address),
      paymentMethod: toPaymentMethod(order.paymentDetail?.paymentMethod),
    },
    orderSummary: {
      subTotal: toLine(orderSubTotal),
      total: toLine(orderTotal),
      fees: (fees ?? []).map((fee) => ({ ...toLine(fee), currency: fee.currency ?? null })),
    },
    estimatedDelivery: {
      minDeliveryTimestamp: order.estimatedDelivery?.minDeliveryTimestamp ?? null,
      maxDeliveryTimestamp: order.estimatedDelivery?.maxDeliveryTimestamp ?? null,
    },
    fulfillment: {
      trackingDetails: { trackingUrl: order.fulfillment?.trackingDetails?.trackingUrl ?? null },
    },
  };
}

/** What one member buys from another, by parcel. */
export function transformConsumerOrder(answer: { order: ConsumerOrder }): Order;
export function transformConsumerOrder(answer: Answer<ConsumerOrder>): Order | undefined;
export function transformConsumerOrder(answer: Answer<ConsumerOrder>): Order | undefined {
  const order = answer?.order;
  if (!order) return undefined;
  const { offerPrice, adjustments, totalAmount } = order.offerSummary ?? {};
  return {
    ...createDefaultOrder(),
    type: CommerceOrderType.Consumer,
    orderId: order.transactionId,
    orderState: order.transactionState,
    chatThreadId: order.chatThreadId,
    buyerDetails: {
      userId: null,
      address: toAddress(order.buyerAddress),
      paymentMethod: order.buyerPaymentMethod,
    },
    buyerOfferPrice: order.buyerOfferPrice,
    sellerAddress: toAddress(order.sellerAddress),
    availableBuyerDiscounts: (order.availableBuyerDiscounts ?? []).map((discount) => ({
      buyerDiscountTypeName: discount.buyerDiscountTypeName ?? null,
      buyerDiscountAmount: discount.buyerDiscountAmount ?? null,
    })),
    orderSummary: {
      subTotal: toLine(offerPrice),
      total: toLine(totalAmount),
      fees: (adjustments ?? []).map(toLine),
    },
    paymentId: order.paymentId,
  };
}
