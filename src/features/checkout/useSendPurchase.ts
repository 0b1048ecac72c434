import { useIntl } from 'react-intl';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { EWalletType } from '@/domain/payments/eWalletType';
import { updateListingInCache } from '@/domain/selling/listingCache';
import { useAction } from '@/frame/useAction';
import { useConfirmOrderMutation } from '@/graphql/generated/orders';
import { ListingState, TransactionState } from '@/graphql/generated/schema';
import { useUpdateShippingTransactionBuyerMakeOfferMutation } from '@/graphql/generated/shipping-transaction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { type OrderView, type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { completeApplePay } from './authorizeWallets';
import { checkoutMessages as messages } from './checkout.messages';
import { getVirtualWalletToken } from './getVirtualWalletToken';
import { type Purchase, paymentMethodOf } from './purchase';
import type { useCheckoutEvents } from './useCheckoutEvents';

const checkoutLoadingMessage = {
  [ShippingOfferType.Default]: messages.sendingOffer,
  [ShippingOfferType.BuyNow]: messages.paymentProcessing,
  [ShippingOfferType.Merchant]: messages.orderProcessing,
};

const successMessages = {
  [ShippingOfferType.Default]: messages.offerSent,
  [ShippingOfferType.BuyNow]: messages.paymentComplete,
  [ShippingOfferType.Merchant]: messages.orderComplete,
};

/** Pays, or promises to: the last press of the checkout. After a refusal everything stands as before. */
export function useSendPurchase(params: ShippingOfferParams, events: ReturnType<typeof useCheckoutEvents>) {
  const { listing, offerType, sellerName } = params;
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const [makeOffer] = useUpdateShippingTransactionBuyerMakeOfferMutation();
  const [confirmOrder] = useConfirmOrderMutation();
  const leave = useLeaveCheckout(params);

  // The item's page, to which people come back, offers it no longer.
  const markSold = updateListingInCache({
    id: String(listing.id),
    listingId: listing.listingId ?? '',
    state: ListingState.Sold,
  });

  const sendOrderToMerchant = (orderId: string, nonce?: string) =>
    confirmOrder({ variables: { orderId, nonce }, update: markSold });

  const sendOfferToConsumer = (transactionId: string, nonce?: string) =>
    makeOffer({
      variables: { transactionId, nonce },
      update: (cache, { data }) => {
        const state = data?.updateShippingTransactionBuyerMakeOffer?.transactionState;
        if (state === TransactionState.SellerAcceptedOffer) markSold(cache);
      },
    });

  return useAction(async (purchase: Purchase) => {
    const method = paymentMethodOf(purchase)?.type;
    const isCard = method === 'card';
    const nonce = isCard
      ? undefined
      : await getVirtualWalletToken(purchase, sellerName).catch(() => undefined);
    if (!isCard && !nonce) return;

    startLoading(formatMessage(checkoutLoadingMessage[offerType]));
    events.trackBuyerEngagementMade();
    const isApplePay = method === EWalletType.ApplePay;
    try {
      const { transaction, order } = purchase;
      if (order) await sendOrderToMerchant(order.orderId, nonce);
      else await sendOfferToConsumer(transaction.transactionId, nonce);
    } catch (error) {
      if (isApplePay) completeApplePay('failure');
      events.sendCompletedShippingFlowEvent(false);
      stopLoading();
      throw error;
    }
    events.sendCompletedShippingFlowEvent(true);
    events.logGoogleAdAttributionEvent();
    if (isApplePay) completeApplePay('success');
    await new Promise<void>((resolve) => setSuccessful(formatMessage(successMessages[offerType]), resolve));
    if (offerType !== ShippingOfferType.Default) events.trackItemSold();
    leave(purchase.order);
  });
}

function useLeaveCheckout({ listing, onOfferMade, navigateToChat: isFollowedByChat }: ShippingOfferParams) {
  const closeScreen = useCloseScreen({ wholeFlow: true });
  const { navigateToChat } = useChatNavigation();

  return (order: OrderView | undefined) => {
    if (order) {
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.OrderConfirmation, { listing, order }),
      );
      return;
    }
    closeScreen(() => onOfferMade?.());
    if (isFollowedByChat) LDNavigation.performWhenAvailable(() => navigateToChat({ listing }));
  };
}
