import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import type { PaymentHistoryQuery } from '@/graphql/generated/payments';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { Urls } from '@/navigation/url/Urls';

export type Transaction = NonNullable<PaymentHistoryQuery['paymentHistory']>[number];

/** Sellers read what they get for a shipped item; everybody else gets a receipt. */
export function openTransaction(
  { paymentUUID, orderId, isShippingTransaction }: Transaction,
  isSeller: boolean,
) {
  if (paymentUUID && isSeller && isShippingTransaction) {
    const originScreenName = PaymentsAccountScreenIdentifier.Transactions;
    LDNavigation.navigateToRoute(LDNavigableRoute.PaymentDetail, {
      paymentId: paymentUUID,
      originScreenName,
    });
  } else if (paymentUUID) {
    LDNavigation.navigateToActionPath(`${Urls.receiptByPaymentId(paymentUUID)}?flavour=app`);
  } else if (orderId) {
    LDNavigation.navigateToRoute(LDNavigableRoute.OrderReceipt, { orderId });
  }
}
