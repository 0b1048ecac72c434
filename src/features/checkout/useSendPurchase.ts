import { useIntl } from 'react-intl';
import { EWalletType } from '@/domain/payments/eWalletType';
import { sendOrAsk } from '@/domain/shipping/sendOrAsk';
import { useAction } from '@/frame/useAction';
import { useConfirmOrderMutation } from '@/graphql/generated/orders';
import { useUpdateShippingTransactionBuyerMakeOfferMutation } from '@/graphql/generated/shipping-transaction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { type ShippingOfferParams, ShippingOfferType } from '@/navigation/routes/shipping';
import { WalletClosedError } from '@/platform/services/WalletClosedError';
import { completeApplePay } from './authorizeWallets';
import { checkoutMessages as messages } from './checkout.messages';
import { getVirtualWalletToken } from './getVirtualWalletToken';
import { hasSameTerms, type Outcome, outcomeOf, type Purchase, paymentMethodOf } from './purchase';
import type { useCheckoutEvents } from './useCheckoutEvents';
import { useFinishPurchase } from './useFinishPurchase';
import type { usePurchase } from './usePurchase';

const checkoutLoadingMessage = {
  [ShippingOfferType.Default]: messages.sendingOffer,
  [ShippingOfferType.BuyNow]: messages.paymentProcessing,
  [ShippingOfferType.Merchant]: messages.orderProcessing,
};

function ignoreClosing(error: unknown): undefined {
  if (!(error instanceof WalletClosedError)) throw error;
}

type Server = Pick<ReturnType<typeof usePurchase>, 'askForPurchase' | 'setPurchase'>;

/**
 * Pays, or promises to: the last press of the checkout. The server is asked how the purchase stands before anything is
 * paid, and again when no answer comes, so that nobody pays twice or for other terms than those on the screen.
 */
export function useSendPurchase(
  params: ShippingOfferParams,
  events: ReturnType<typeof useCheckoutEvents>,
  { askForPurchase, setPurchase }: Server,
) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const finish = useFinishPurchase(params);
  const send = useSend(askForPurchase);

  return useAction(async (shown: Purchase) => {
    const loadingText = formatMessage(checkoutLoadingMessage[params.offerType]);
    startLoading(loadingText);
    const current = await askForPurchase(shown).catch((error) => {
      stopLoading();
      throw error;
    });
    let outcome = outcomeOf(current);
    if (!outcome && !hasSameTerms(shown, current)) {
      stopLoading();
      setPurchase(current);
      const [title, message] = [formatMessage(messages.changedTitle), formatMessage(messages.changedText)];
      LDCommonNavs.presentError({ ldException: { title, message } });
      return;
    }
    if (!outcome) {
      const method = paymentMethodOf(current)?.type;
      const isCard = method === 'card';
      if (!isCard) stopLoading();
      const nonce = isCard
        ? undefined
        : await getVirtualWalletToken(current, params.sellerName).catch(ignoreClosing);
      if (!isCard && !nonce) return;

      startLoading(loadingText);
      events.trackBuyerEngagementMade();
      const isApplePay = method === EWalletType.ApplePay;
      try {
        outcome = await send(current, nonce);
      } catch (error) {
        if (isApplePay) completeApplePay('failure');
        events.sendCompletedShippingFlowEvent(false);
        stopLoading();
        throw error;
      }
      if (isApplePay) completeApplePay('success');
    }
    events.sendCompletedShippingFlowEvent(true);
    events.logGoogleAdAttributionEvent();
    if (outcome !== 'offered') events.trackItemSold();
    await finish(current, outcome);
  });
}

function useSend(askForPurchase: Server['askForPurchase']) {
  const [makeOffer] = useUpdateShippingTransactionBuyerMakeOfferMutation();
  const [confirmOrder] = useConfirmOrderMutation();

  async function sendOnce({ transaction, order }: Purchase, nonce?: string): Promise<Outcome> {
    if (order) {
      await confirmOrder({ variables: { orderId: order.orderId, nonce } });
      return 'ordered';
    }
    const { data } = await makeOffer({ variables: { transactionId: transaction.transactionId, nonce } });
    return outcomeOf({ transaction: data.updateShippingTransactionBuyerMakeOffer }) ?? 'offered';
  }

  return (purchase: Purchase, nonce?: string) =>
    sendOrAsk(
      () => sendOnce(purchase, nonce),
      async () => outcomeOf(await askForPurchase(purchase)),
    );
}
