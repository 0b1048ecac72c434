import { LdAnalyticsPaymentDetail } from '@/analytics/payments/LdAnalyticsPaymentDetail';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import type { PaymentDetailQuery } from '@/graphql/generated/payments';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';

export type PaymentDetail = NonNullable<PaymentDetailQuery['paymentDetail']>;

const { Button, Dialogue, LDClickable } = AnalyticsElementType;
const { Back, ItemDetail, ViewReceipt, PaidFasterLearnMore, UserProfile, Copy, CopyClipboardDialog } =
  PaymentsScreenElement;

/** The events of the screen, each of which tells about which payment. */
export function usePaymentDetailEvents(
  { paymentId, originScreenName }: ParamsOf<typeof LDNavigableRoute.PaymentDetail>,
  payment: PaymentDetail,
) {
  const { user } = useCurrentUser();
  const log = (
    actionType: AnalyticsActionType,
    elementType: AnalyticsElementType,
    elementName: PaymentsScreenElement,
  ) =>
    LdAnalyticsPaymentDetail.logUIEvent({
      screenName: PaymentsAccountScreenIdentifier.PaymentDetail,
      actionType,
      elementType,
      elementName,
      status: payment.viewInfo?.statusTitle ?? '',
      buyerId: payment.shippingInfo?.buyerId ?? '',
      sellerId: user?.id,
      originScreenName,
      paymentId,
    });

  useLogOnce(() => {
    log(AnalyticsActionType.Show, Button, Back);
    log(AnalyticsActionType.Show, LDClickable, ItemDetail);
    log(AnalyticsActionType.Show, Button, ViewReceipt);
    log(AnalyticsActionType.Show, Button, PaidFasterLearnMore);
    log(AnalyticsActionType.Show, LDClickable, UserProfile);
  });

  return {
    logCopyDialog: () => log(AnalyticsActionType.Show, Dialogue, CopyClipboardDialog),
    logCopy: () => log(AnalyticsActionType.Click, Button, Copy),
  };
}
