import { useState } from 'react';
import { CheckoutFlowElementName } from '@/analytics/payments/checkoutNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLeaveOwnItem } from '@/domain/listing/useLeaveOwnItem';
import { canPayHere } from '@/domain/payments/eWalletType';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { OrderView, ShippingOfferParams, ShippingTransactionView } from '@/navigation/routes/shipping';
import { useScreenParams } from '@/navigation/useScreenParams';
import { CheckoutContent } from './CheckoutContent';
import { getShippingOfferScreenTitle } from './getShippingOfferScreenTitle';
import { addressOf, type Purchase, paymentMethodOf } from './purchase';
import { useCheckoutEvents } from './useCheckoutEvents';
import { usePurchase } from './usePurchase';
import { useSendPurchase } from './useSendPurchase';

const SCREEN_NAME = 'ShippingOfferScreen';

export function ShippingOfferScreen() {
  const params = useScreenParams(LDNavigableRoute.ShippingOffer, 'listing', 'offerType');
  const isOwnItem = useLeaveOwnItem(params?.listing.ownerId);
  return params && !isOwnItem ? <Checkout {...params} /> : null;
}

/** Where a buyer pays for what is sent to them, or says what they would pay. */
function Checkout(params: ShippingOfferParams) {
  const { purchase, setPurchase, error, retry, isOpening, onPaymentMethodUpdated } = usePurchase(params);
  return (
    <LDScreen screenName={SCREEN_NAME}>
      <LDNavigationBar
        title={getShippingOfferScreenTitle(params.offerType)}
        rightItems={[getLDNavigationCancelButton(SCREEN_NAME)]}
        baseTestID="shipping-offer-screen"
      />
      {purchase && (
        <OpenPurchase
          params={params}
          purchase={purchase}
          onChange={setPurchase}
          onPaymentMethodUpdated={onPaymentMethodUpdated}
        />
      )}
      {!purchase && error !== undefined && (
        <LDCommonErrorState error={error} buttonHandler={retry} buttonLoading={isOpening} />
      )}
      {!purchase && error === undefined && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
    </LDScreen>
  );
}

interface OpenPurchaseProps {
  params: ShippingOfferParams;
  purchase: Purchase;
  onChange: (purchase: Purchase) => void;
  onPaymentMethodUpdated: ReturnType<typeof usePurchase>['onPaymentMethodUpdated'];
}

function OpenPurchase({ params, purchase, onChange, onPaymentMethodUpdated }: OpenPurchaseProps) {
  const { listing } = params;
  const { transaction, order } = purchase;
  const [isChecked, setIsChecked] = useState(false);
  const events = useCheckoutEvents(params, purchase);
  const { run: sendPurchase, loading: isSending } = useSendPurchase(params, events);
  const address = addressOf(purchase);
  const storedMethod = paymentMethodOf(purchase);
  // Another phone's wallet is of no use here.
  const paymentMethod = storedMethod && canPayHere(storedMethod) ? storedMethod : undefined;

  const onPressEditAddress = () => {
    events.logClick(CheckoutFlowElementName[address ? 'EditAddress' : 'AddAddress']);
    LDNavigation.navigateToRoute(LDNavigableRoute.ShippingAddress, {
      shippingData: transaction,
      orderData: order,
      isSeller: false,
      onAddressUpdated: (updated: ShippingTransactionView | OrderView) =>
        onChange('orderId' in updated ? { order: updated } : { transaction: updated }),
    });
  };

  const onPressEditPaymentMethod = () => {
    events.logClick(CheckoutFlowElementName[paymentMethod ? 'EditPayment' : 'AddPayment']);
    LDNavigation.navigateToRoute(LDNavigableRoute.SelectPaymentMethod, { onGoBack: onPaymentMethodUpdated });
  };

  const onEditPriceClick = () => {
    events.logClick(CheckoutFlowElementName.EditPrice, AnalyticsElementType.Link);
    if (!transaction) return;
    LDNavigation.navigateToRoute(LDNavigableRoute.EditOfferPrice, {
      listing,
      offerPrice: Number(transaction.buyerOfferPrice),
      transactionId: transaction.transactionId,
      onOfferPriceUpdated: (updated: ShippingTransactionView) => onChange({ transaction: updated }),
    });
  };

  const onPressMakeOffer = () => {
    if (isSending) return;
    events.logClick(CheckoutFlowElementName.ConfirmOffer);
    setIsChecked(true);
    if (address && paymentMethod) sendPurchase(purchase);
  };

  return (
    <CheckoutContent
      listing={listing}
      offerType={params.offerType}
      purchase={purchase}
      address={address}
      paymentMethod={paymentMethod}
      showErrors={isChecked}
      isSending={isSending}
      onPressEditAddress={onPressEditAddress}
      onPressEditPaymentMethod={onPressEditPaymentMethod}
      onEditPriceClick={onEditPriceClick}
      onPressMakeOffer={onPressMakeOffer}
    />
  );
}
