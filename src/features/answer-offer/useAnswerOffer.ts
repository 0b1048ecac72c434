import { useIntl } from 'react-intl';
import { CheckoutFlowElementName, CheckoutFlowScreenName } from '@/analytics/payments/checkoutNames';
import { LdAnalyticsSellerShippingFlow } from '@/analytics/payments/LdAnalyticsSellerShippingFlow';
import { useAction } from '@/frame/useAction';
import { useSellerDeclineShippingOfferMutation } from '@/graphql/generated/shipping-changes';
import { useUpdateShippingTransactionBuyerCancelOfferMutation } from '@/graphql/generated/shipping-transaction';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { answerOfferMessages as messages } from './answerOffer.messages';
import type { Offer } from './useOffer';
import type { useOfferAnalytics } from './useOfferAnalytics';

/** What either side can do about an open offer. */
export function useAnswerOffer(
  { transaction, listing, retry }: Offer,
  buyerId: string,
  { logClick }: ReturnType<typeof useOfferAnalytics>,
) {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const [declineOffer] = useSellerDeclineShippingOfferMutation();
  const [cancelOffer] = useUpdateShippingTransactionBuyerCancelOfferMutation();
  const closeScreen = useCloseScreen();
  const variables = { transactionId: transaction?.transactionId ?? '' };

  /** Changes the offer under a spinner, then returns to where the offer was opened. */
  async function change(loadingText: string, successText: string | undefined, send: () => Promise<unknown>) {
    startLoading(loadingText);
    try {
      await send();
    } catch (error) {
      stopLoading();
      // Refused, as the other side was faster: their answer shows once the error is read.
      void retry();
      throw error;
    }
    setSuccessful(successText);
    closeScreen();
  }

  const { run: decline } = useAction(async () => {
    logClick(CheckoutFlowElementName.Decline);
    LdAnalyticsSellerShippingFlow.trackSellerOfferDeclined(
      CheckoutFlowScreenName.SellerAcceptOrDeclineOffer,
      listing ?? {},
      buyerId,
      transaction?.buyerOfferPrice,
    );
    await change(formatMessage(messages.declining), undefined, () => declineOffer({ variables }));
  });

  const { run: onBuyerCancelAffirm } = useAction(async () => {
    logClick(CheckoutFlowElementName.CancelOffer);
    await change(formatMessage(messages.canceling), formatMessage(messages.canceledNow), () =>
      cancelOffer({ variables }),
    );
  });

  return {
    onAcceptPressed() {
      logClick(CheckoutFlowElementName.Accept);
      if (!transaction || !listing) return;
      LDNavigation.navigateToRoute(LDNavigableRoute.ShippingSellerConfirm, {
        shippingData: transaction,
        buyerId,
        listing,
      });
    },
    onDeclinePressed: () =>
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
          title: formatMessage(messages.declineTitle),
          body: formatMessage(messages.declineBody),
          affirmText: formatMessage(messages.declineAffirm),
          rejectText: formatMessage(messages.declineReject),
          onAffirm: decline,
        }),
      ),
    onBuyerCancelOfferPressed: () =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.cancelTitle),
        body: formatMessage(messages.cancelBody),
        affirmText: formatMessage(messages.cancelAffirm),
        rejectText: formatMessage(messages.cancelReject),
        onAffirm: onBuyerCancelAffirm,
        onReject: () => logClick(CheckoutFlowElementName.No),
      }),
  };
}
