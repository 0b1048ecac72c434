import { useEffect, useEffectEvent, useState } from 'react';
import { CheckoutFlowElementName } from '@/analytics/payments/checkoutNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { transformApolloError } from '@/data/errors/GraphGQLErrorParser';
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
import { type Outcome, orderOf, outcomeOf, type Purchase } from './purchase';
import { useCheckoutEvents } from './useCheckoutEvents';
import { useFinishPurchase } from './useFinishPurchase';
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
  const server = usePurchase(params);
  const { purchase, error, retry, isOpening } = server;
  const outcome = purchase && outcomeOf(purchase);
  const refusal = transformApolloError(error);
  return (
    <LDScreen screenName={SCREEN_NAME}>
      <LDNavigationBar
        title={getShippingOfferScreenTitle(params.offerType)}
        rightItems={[getLDNavigationCancelButton(SCREEN_NAME)]}
        baseTestID="shipping-offer-screen"
      />
      {outcome && <FinishedPurchase params={params} purchase={purchase} outcome={outcome} />}
      {purchase && !outcome && <OpenPurchase params={params} purchase={purchase} server={server} />}
      {!purchase && error !== undefined && (
        <LDCommonErrorState
          error={error}
          title={refusal.title}
          subtitle={refusal.message}
          // Who is refused with a reason would read the same again.
          buttonHandler={refusal.title ? undefined : retry}
          buttonLoading={isOpening}
        />
      )}
      {!purchase && error === undefined && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
    </LDScreen>
  );
}

interface PurchaseProps {
  params: ShippingOfferParams;
  purchase: Purchase;
}

/** Tells buyers who come back after a lost answer how their purchase has ended. */
function FinishedPurchase({ params, purchase, outcome }: PurchaseProps & { outcome: Outcome }) {
  const finish = useFinishPurchase(params);
  const begin = useEffectEvent(() => {
    finish(purchase, outcome).then((leave) => leave());
  });
  useEffect(() => begin(), []);
  return null;
}

function OpenPurchase({
  params,
  purchase,
  server,
}: PurchaseProps & { server: ReturnType<typeof usePurchase> }) {
  const { setPurchase, onPaymentMethodUpdated } = server;
  const { listing } = params;
  const { transaction, order } = purchase;
  const [isChecked, setIsChecked] = useState(false);
  const events = useCheckoutEvents(params, purchase);
  const { run: sendPurchase, loading: isSending } = useSendPurchase(params, events, server);
  const shown = orderOf(purchase);
  const { address, paymentMethod: storedMethod } = shown.buyerDetails;
  // Wallets of another phone can't pay here.
  const paymentMethod = storedMethod && canPayHere(storedMethod) ? storedMethod : undefined;

  const onPressEditAddress = () => {
    events.logClick(CheckoutFlowElementName[address ? 'EditAddress' : 'AddAddress']);
    LDNavigation.navigateToRoute(LDNavigableRoute.ShippingAddress, {
      listing,
      shippingData: transaction,
      orderData: order,
      isSeller: false,
      onAddressUpdated: (updated: ShippingTransactionView | OrderView) =>
        setPurchase('orderId' in updated ? { order: updated } : { transaction: updated }),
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
      onOfferPriceUpdated: (updated: ShippingTransactionView) => setPurchase({ transaction: updated }),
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
      order={shown}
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
