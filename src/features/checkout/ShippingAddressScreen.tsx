import { useIntl } from 'react-intl';
import {
  CheckoutFlowElementName,
  CheckoutFlowEventName,
  CheckoutFlowScreenName,
} from '@/analytics/payments/checkoutNames';
import { LDAnalyticsBuyerFlow } from '@/analytics/payments/LDAnalyticsBuyerFlow';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ShippingAddressForm } from '@/domain/shipping/ShippingAddressForm';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ShippingAddressParams } from '@/navigation/routes/shipping';
import { useScreenParams } from '@/navigation/useScreenParams';
import { addressScreenMessages as messages } from './addressScreen.messages';
import { useSaveAddress } from './useSaveAddress';

/** Where the parcel goes, or where it comes back to. */
export function ShippingAddressScreen() {
  const params = useScreenParams(LDNavigableRoute.ShippingAddress, 'onAddressUpdated');
  return params && <EditedAddress {...params} />;
}

function EditedAddress(params: ShippingAddressParams) {
  const { listing, shippingData, orderData, isSeller } = params;
  const { formatMessage } = useIntl();
  const { run: saveAddress, loading } = useSaveAddress(params);
  const isReturnAddress = Boolean(shippingData && isSeller);

  const log = (actionType: AnalyticsActionType, elementName: CheckoutFlowElementName) =>
    LDAnalyticsBuyerFlow.logUIEvent({
      eventName: CheckoutFlowEventName.ShippingUIEvent,
      screenName: CheckoutFlowScreenName.AddShippingInfo,
      actionType,
      elementType: AnalyticsElementType.Button,
      elementName,
      listingId: orderData?.listingId ?? listing?.listingId ?? '',
      sellerId: orderData?.sellerId ?? String(listing?.ownerId ?? ''),
    });

  useLogOnce(() => {
    log(AnalyticsActionType.Show, CheckoutFlowElementName.Cancel);
    log(AnalyticsActionType.Show, CheckoutFlowElementName.Save);
  });

  const cancel = () => {
    log(AnalyticsActionType.Click, CheckoutFlowElementName.Cancel);
    LDNavigation.goBack();
  };

  return (
    <LDScreen screenName="ShippingAddressScreen" dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(isReturnAddress ? messages.returnAddress : messages.title)}
        rightItems={[
          { title: formatMessage(commonActions.cancel), suffixTestID: '.cancel', pressHandler: cancel },
        ]}
        baseTestID="shipping-address-screen"
      />
      <ShippingAddressForm
        buyerAddress={
          shippingData
            ? shippingData[isSeller ? 'sellerAddress' : 'buyerAddress']
            : orderData?.buyerDetails?.address
        }
        loading={loading}
        onButtonTap={(address) => {
          log(AnalyticsActionType.Click, CheckoutFlowElementName.Save);
          saveAddress(address);
        }}
      />
    </LDScreen>
  );
}
