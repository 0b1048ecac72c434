import { ReceiptMilestoneState, TransactionState } from '@/graphql/generated/schema';
import type { OrderView, ShippingTransactionView } from '@/navigation/routes/shipping';
import type { PurchaseSummary } from '@/platform/services/wallets';

/** What is being bought as the server has it: from a neighbour, or from a store. */
export type Purchase =
  { transaction: ShippingTransactionView; order?: undefined } | { order: OrderView; transaction?: undefined };

/** How a purchase has ended: paid for, or waiting for the seller's word. */
export type Outcome = 'bought' | 'ordered' | 'offered';

const MILESTONES: readonly string[] = Object.values(ReceiptMilestoneState);

/** Only the server knows, not what was pressed. Nothing while there is still something to pay or to offer. */
export function outcomeOf({ transaction, order }: Purchase): Outcome | undefined {
  if (order) return MILESTONES.includes(order.orderState ?? '') ? 'ordered' : undefined;
  if (transaction.transactionState === TransactionState.SellerAcceptedOffer) return 'bought';
  return transaction.transactionState ? 'offered' : undefined;
}

export const purchaseId = ({ transaction, order }: Purchase) =>
  transaction ? transaction.transactionId : order.orderId;

export const addressOf = ({ transaction, order }: Purchase) =>
  transaction ? transaction.buyerAddress : order.buyerDetails?.address;

export const paymentMethodOf = ({ transaction, order }: Purchase) =>
  transaction ? transaction.buyerPaymentMethod : order.paymentDetail?.paymentMethod;

/** The amounts, the total last. */
export function summaryOf({ transaction, order }: Purchase): PurchaseSummary {
  if (transaction) {
    const { offerPrice, adjustments, totalAmount } = transaction.offerSummary ?? {};
    return { offerPrice, adjustments, totalAmount: totalAmount ?? null };
  }
  const { orderSubTotal, fees, orderTotal } = order.buyerOrderDetails ?? {};
  return { offerPrice: orderSubTotal, adjustments: fees, totalAmount: orderTotal ?? null };
}

/** What a buyer agrees to: how much, with what and where to. Sellers change the first, other phones the rest. */
export function hasSameTerms(shown: Purchase, current: Purchase) {
  const termsOf = (purchase: Purchase) => {
    const { name, street1, street2, city, state, zip } = addressOf(purchase) ?? {};
    const place = [name, street1, street2 || undefined, city, state, zip];
    return JSON.stringify([
      summaryOf(purchase).totalAmount?.value,
      paymentMethodOf(purchase)?.uuid,
      ...place,
    ]);
  };
  return termsOf(shown) === termsOf(current);
}
