import type { OrderView, ShippingTransactionView } from '@/navigation/routes/shipping';
import type { PurchaseSummary } from '@/platform/services/wallets';

/** What is being bought as the server has it: from a neighbour, or from a store. */
export type Purchase =
  { transaction: ShippingTransactionView; order?: undefined } | { order: OrderView; transaction?: undefined };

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
