import { useIntl } from 'react-intl';
import { PaymentsAccountScreenIdentifier } from '@/analytics/payments/paymentsNames';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useSharedList } from '@/frame/useSharedList';
import { PAYMENT_DETAIL } from '@/graphql/generated/payments';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { PaymentDetailContent } from './PaymentDetailContent';
import { paymentDetailMessages as messages } from './paymentDetail.messages';

/** Page about what a seller gets for an item that they have shipped, and when. */
export function PaymentDetailScreen() {
  const { formatMessage } = useIntl();
  const params = useScreenParams(LDNavigableRoute.PaymentDetail, 'paymentId');
  return (
    <LDScreen screenName={PaymentsAccountScreenIdentifier.PaymentDetail}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID="payment-detail-screen"
      />
      {params && <Payment {...params} />}
    </LDScreen>
  );
}

function Payment(params: ParamsOf<typeof LDNavigableRoute.PaymentDetail>) {
  const { data, error, refresh, isRefreshing } = useSharedList(PAYMENT_DETAIL, {
    variables: { paymentId: params.paymentId },
  });
  if (error) return <LDCommonErrorState error={error} buttonHandler={refresh} buttonLoading={isRefreshing} />;
  if (data?.paymentDetail) return <PaymentDetailContent params={params} payment={data.paymentDetail} />;
  return (
    <LDCenter>
      <LDActivityIndicator size="large" />
    </LDCenter>
  );
}
