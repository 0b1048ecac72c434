import { useIntl } from 'react-intl';
import { ReceiptElementName, ReceiptScreenName } from '@/analytics/payments/checkoutNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isOutOfReach } from '@/data/errors/isNotFound';
import { transformMerchantOrderResponse } from '@/data/transforms/transformOrders';
import { useRefetchOnNews } from '@/domain/shipping/useRefetchOnNews';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useSharedList } from '@/frame/useSharedList';
import { GET_ORDER_RECEIPT } from '@/graphql/generated/orders';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ItemSection } from './ItemSection';
import { PaymentSection } from './PaymentSection';
import type { Receipt } from './Receipt';
import { receiptMessages as messages } from './receipt.messages';
import { getReceiptAnalytics } from './receiptAnalytics';
import { SellerSection } from './SellerSection';
import { ShipToSection } from './ShipToSection';
import { StatusSection } from './StatusSection';
import { SupportSection } from './SupportSection';

export function OrderReceiptScreen() {
  const params = useScreenParams(LDNavigableRoute.OrderReceipt, 'orderId');
  return params && <OrderReceipt orderId={params.orderId} />;
}

/** Something bought in a store: where it is, what it cost, and whom to ask. */
function OrderReceipt({ orderId }: { orderId: string }) {
  const { formatMessage } = useIntl();
  const { data, error, refetch } = useSharedList(GET_ORDER_RECEIPT, { variables: { orderId } });
  useRefetchOnNews(refetch);
  const receipt = data?.orderReceipt;
  const logBack = () =>
    receipt && getReceiptAnalytics(receipt).logClick(ReceiptElementName.Back, AnalyticsElementType.Button);
  return (
    <LDScreen screenName={ReceiptScreenName.B2CBuyerReceipt}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton(logBack)]}
        baseTestID="order-receipt-screen"
      />
      {receipt && <ReceiptContent receipt={receipt} />}
      {!receipt && Boolean(error) && (
        <LDCommonErrorState
          // A second try would answer the same.
          {...(isOutOfReach(error)
            ? { title: formatMessage(messages.unknown), subtitle: formatMessage(messages.unknownHint) }
            : { error, buttonHandler: refetch })}
        />
      )}
      {!receipt && !error && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
    </LDScreen>
  );
}

function ReceiptContent({ receipt }: { receipt: Receipt }) {
  const analytics = getReceiptAnalytics(receipt);
  const { listing, sellerProfile } = receipt;
  const order = transformMerchantOrderResponse(receipt);
  useLogOnce(analytics.logUIElementShowEvents);
  return (
    <LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDStack direction="column" childSeparationStep={8}>
          {listing && <ItemSection listing={listing} analytics={analytics} />}
          <StatusSection receipt={receipt} analytics={analytics} />
          <PaymentSection order={order} ordered={receipt.order?.createdTimeStamp} />
          <ShipToSection order={order} />
          <SellerSection sellerProfile={sellerProfile} listing={listing} analytics={analytics} />
          <SupportSection receipt={receipt} analytics={analytics} />
        </LDStack>
      </LDMargin>
    </LDScrollView>
  );
}
