import { transformConsumerOrder, transformMerchantOrderResponse } from '@/data/transforms/transformOrders';
import { ReceiptMilestoneState, TransactionState } from '@/graphql/generated/schema';
import type { OrderView, ShippedListing, ShippingTransactionView } from '@/navigation/routes/shipping';

/** What is being bought as the server has it: from a neighbour, or from a store. */
export type Purchase =
  { transaction: ShippingTransactionView; order?: undefined } | { order: OrderView; transaction?: undefined };

/** How a purchase has ended: paid for, or waiting for the seller's word. */
export type Outcome = 'bought' | 'ordered' | 'offered';

const MILESTONES: readonly string[] = Object.values(ReceiptMilestoneState);

/** How a purchase has ended, as the server has it; nothing while it is still to be paid or offered. */
export function outcomeOf({ transaction, order }: Purchase): Outcome | undefined {
  if (order) return MILESTONES.includes(order.orderState ?? '') ? 'ordered' : undefined;
  if (transaction.transactionState === TransactionState.SellerAcceptedOffer) return 'bought';
  return transaction.transactionState ? 'offered' : undefined;
}

export const purchaseId = ({ transaction, order }: Purchase) =>
  transaction ? transaction.transactionId : order.orderId;

/** The purchase as the checkout shows it, whoever sells. */
export const orderOf = ({ transaction, order }: Purchase) =>
  transaction ? transformConsumerOrder({ order: transaction }) : transformMerchantOrderResponse({ order });

/**
 * Whether somebody has bought for another price than the one they were about to name: sellers can take an open offer
 * while its buyer changes it.
 */
export const isAtOtherPrice = ({ transaction }: Purchase, price: string | number) =>
  transaction !== undefined && Number(transaction.buyerOfferPrice) !== Number(price);

/** What a buyer agrees to: how much, with what and where to. Sellers change the first, other phones the rest. */
export function hasSameTerms(shown: Purchase, current: Purchase) {
  const termsOf = (purchase: Purchase) => {
    const { orderSummary, buyerDetails } = orderOf(purchase);
    const { name, street1, street2, city, state, zip } = buyerDetails.address ?? {};
    const place = [name, street1, street2 || undefined, city, state, zip];
    const method = buyerDetails.paymentMethod;
    return JSON.stringify([orderSummary.total.value, method?.id ?? method?.uuid, ...place]);
  };
  return termsOf(shown) === termsOf(current);
}

/** Whether an item is still described as its buyer has read it. What the screen before didn't show doesn't count. */
export function hasSameContent(read: ShippedListing, current: ShippedListing) {
  const photosOf = ({ photos }: ShippedListing) => photos?.map(({ uuid }) => uuid).join();
  const knowsPhotos = read.photos?.every(({ uuid }) => uuid);
  return (
    read.title === current.title &&
    (read.description === undefined || read.description === current.description) &&
    (!knowsPhotos || photosOf(read) === photosOf(current))
  );
}

/** Whether somebody offers more than the seller asks by now, and has read only of the higher price before. */
export function isAboveNewPrice({ transaction }: Purchase, read: ShippedListing, current: ShippedListing) {
  const price = Number.parseFloat(current.price ?? '');
  return price < Number(read.price) && price < Number(transaction?.buyerOfferPrice);
}
