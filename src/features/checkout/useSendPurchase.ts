import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import { isConnectionError } from '@/data/errors/ErrorType';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { sendOrAsk } from '@/data/sendOrAsk';
import { getListingDetail } from '@/domain/listing/getListingDetail';
import { useRefreshItem } from '@/domain/listing/useRefreshItem';
import { EWalletType } from '@/domain/payments/eWalletType';
import { purchaseMessages } from '@/domain/purchase/purchase.messages';
import { useAction } from '@/frame/useAction';
import { useConfirmOrderMutation } from '@/graphql/generated/orders';
import { useUpdateShippingTransactionBuyerMakeOfferMutation } from '@/graphql/generated/shipping-transaction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import {
  type ShippedListing,
  type ShippingOfferParams,
  ShippingOfferType,
} from '@/navigation/routes/shipping';
import { useHoldScreen } from '@/navigation/useHoldScreen';
import { WalletClosedError } from '@/platform/services/WalletClosedError';
import { withinTime } from '@/platform/withinTime';
import { completeApplePay } from './authorizeWallets';
import { lowerPriceMessage, checkoutMessages as messages } from './checkout.messages';
import { getVirtualWalletToken } from './getVirtualWalletToken';
import {
  hasSameContent,
  hasSameTerms,
  isAboveNewPrice,
  type Outcome,
  orderOf,
  outcomeOf,
  type Purchase,
} from './purchase';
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

/** Milliseconds that a payment waits to hear whether the item is still described as before. */
const LONGEST_LOOK_UP = 10_000;

interface End {
  purchase: Purchase;
  outcome: Outcome;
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
  const send = useSend(askForPurchase, params.offerType === ShippingOfferType.Default);
  const refreshItem = useRefreshItem();
  const client = useApolloClient();
  const readItem = useRef(params.listing);
  const loadingText = formatMessage(checkoutLoadingMessage[params.offerType]);
  const { hold, release } = useHoldScreen();

  /** Nobody's payment fails for it: without an answer the item counts as unchanged. */
  async function askForItem() {
    const { listingId, id } = params.listing;
    const lookUp = getListingDetail(client, listingId ?? id ?? '', true, undefined, {
      fetchPolicy: 'no-cache',
    });
    const answer = await withinTime(lookUp, LONGEST_LOOK_UP).catch(() => undefined);
    return answer?.data?.listing ?? readItem.current;
  }

  /** What the buyer has to read before they pay. They hear of one change at each press, and of money first. */
  function takeInChange(shown: Purchase, purchase: Purchase, item: ShippedListing) {
    const read = readItem.current;
    if (!hasSameTerms(shown, purchase)) {
      setPurchase(purchase);
      return formatMessage(messages.changedText);
    }
    if (isAboveNewPrice(purchase, read, item)) {
      readItem.current = { ...read, price: item.price };
      return formatMessage(lowerPriceMessage, { price: formatMoney(item.price) });
    }
    if (hasSameContent(read, item)) return undefined;
    readItem.current = item;
    return formatMessage(messages.changedItem);
  }

  /** Answers nothing when nothing was paid: the buyer has something to read, or has closed the wallet. */
  async function pay(shown: Purchase): Promise<End | undefined> {
    const [purchase, item] = await Promise.all([askForPurchase(shown), askForItem()]);
    const ended = outcomeOf(purchase);
    if (ended) return { purchase, outcome: ended };
    const message = takeInChange(shown, purchase, item);
    if (message) {
      LDCommonNavs.presentError({ ldException: { title: formatMessage(messages.changedTitle), message } });
      return undefined;
    }
    const method = orderOf(purchase).buyerDetails.paymentMethod?.type;
    let nonce: string | undefined;
    if (method !== 'card') {
      stopLoading();
      nonce = await getVirtualWalletToken(purchase, params.sellerName).catch(ignoreClosing);
      if (!nonce) return undefined;
      startLoading(loadingText);
    }
    events.trackBuyerEngagementMade();
    const isApplePay = method === EWalletType.ApplePay;
    try {
      const end = await send(purchase, nonce);
      if (isApplePay) completeApplePay('success');
      return end;
    } catch (error) {
      if (isApplePay) completeApplePay('failure');
      events.sendCompletedShippingFlowEvent(false);
      throw error;
    }
  }

  return useAction(async (shown: Purchase) => {
    startLoading(loadingText);
    hold();
    try {
      const end = await pay(shown).finally(stopLoading);
      if (!end) return refreshItem();
      events.sendCompletedShippingFlowEvent(true);
      events.logGoogleAdAttributionEvent();
      if (end.outcome === 'offered') refreshItem();
      else events.trackItemSold();
      const leave = await finish(end.purchase, end.outcome, shown);
      release();
      leave();
    } catch (error) {
      refreshItem();
      throw error;
    } finally {
      release();
    }
  });
}

function useSend(askForPurchase: Server['askForPurchase'], isOffer: boolean) {
  const { formatMessage } = useIntl();
  const [makeOffer] = useUpdateShippingTransactionBuyerMakeOfferMutation();
  const [confirmOrder] = useConfirmOrderMutation();

  async function sendOnce(purchase: Purchase, nonce?: string): Promise<End> {
    const { transaction, order } = purchase;
    if (order) {
      await confirmOrder({ variables: { orderId: order.orderId, nonce } });
      return { purchase, outcome: 'ordered' };
    }
    const { data } = await makeOffer({ variables: { transactionId: transaction.transactionId, nonce } });
    const outcome = outcomeOf({ transaction: data.updateShippingTransactionBuyerMakeOffer }) ?? 'offered';
    return { purchase, outcome };
  }

  return async (purchase: Purchase, nonce?: string) => {
    let isKnown = false;
    const findOutcome = async () => {
      const found = await askForPurchase(purchase);
      isKnown = true;
      const outcome = outcomeOf(found);
      return outcome && { purchase: found, outcome };
    };
    try {
      return await sendOrAsk(() => sendOnce(purchase, nonce), findOutcome);
    } catch (error) {
      if (isOffer || isKnown || !isConnectionError(error)) throw error;
      // Told only that the connection is lost, people take it that nothing was bought.
      const [title, message] = [purchaseMessages.unknownTitle, purchaseMessages.unknown];
      throw new ExplainedError({ title: formatMessage(title), message: formatMessage(message) });
    }
  };
}
