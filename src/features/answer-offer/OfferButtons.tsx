import { useIntl } from 'react-intl';
import { CheckoutFlowElementName } from '@/analytics/payments/checkoutNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { TransactionState } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { answerOfferMessages as messages } from './answerOffer.messages';
import { useAnswerOffer } from './useAnswerOffer';
import type { Offer } from './useOffer';
import type { useOfferAnalytics } from './useOfferAnalytics';
import { useOpenReceipt } from './useOpenReceipt';

interface OfferButtonsProps {
  offer: Offer;
  buyerId: string;
  analytics: ReturnType<typeof useOfferAnalytics>;
}

/** An open offer is answered or taken back; of an agreed one there is a receipt; any other is only read. */
export function OfferButtons({ offer, buyerId, analytics }: OfferButtonsProps) {
  const { formatMessage } = useIntl();
  const state = offer.transaction?.transactionState;
  const closeScreen = useCloseScreen();
  const { openReceipt } = useOpenReceipt(offer, buyerId);
  const isOpen = state === TransactionState.BuyerMadeOffer;
  useLogOnce(() => analytics.logShow(CheckoutFlowElementName.ViewReceipt), !isOpen && !offer.isBuyer);

  if (isOpen) {
    const Buttons = offer.isBuyer ? BuyerSectionButtons : SellerSectionButtons;
    return <Buttons offer={offer} buyerId={buyerId} analytics={analytics} />;
  }
  const isAgreed = state === TransactionState.SellerAcceptedOffer;
  return (
    <LDButton
      title={formatMessage(isAgreed ? messages.viewReceipt : commonActions.gotIt)}
      onClick={() => {
        analytics.logClick(isAgreed ? CheckoutFlowElementName.ViewReceipt : CheckoutFlowElementName.GotIt);
        if (isAgreed) openReceipt();
        else closeScreen();
      }}
      baseTestID="accept-decline-offer-screen.view-receipt-button"
    />
  );
}

function BuyerSectionButtons({ offer, buyerId, analytics }: OfferButtonsProps) {
  const { formatMessage } = useIntl();
  const { onBuyerCancelOfferPressed } = useAnswerOffer(offer, buyerId, analytics);
  return (
    <LDButton
      title={formatMessage(messages.cancelOffer)}
      buttonType="secondary"
      onClick={onBuyerCancelOfferPressed}
      baseTestID="accept-decline-offer-screen.cancel-offer-button"
    />
  );
}

function SellerSectionButtons({ offer, buyerId, analytics }: OfferButtonsProps) {
  const { formatMessage } = useIntl();
  const { onAcceptPressed, onDeclinePressed } = useAnswerOffer(offer, buyerId, analytics);
  const { Accept, Decline, GotIt } = CheckoutFlowElementName;
  useLogOnce(() => [Accept, Decline, GotIt].forEach(analytics.logShow));
  return (
    <LDStack direction="row" childSeparationStep={2}>
      <LDFlex direction="column" grow={1} basis={0}>
        <LDButton title={formatMessage(messages.decline)} buttonType="secondary" onClick={onDeclinePressed} />
      </LDFlex>
      <LDFlex direction="column" grow={1} basis={0}>
        <LDButton title={formatMessage(messages.accept)} onClick={onAcceptPressed} />
      </LDFlex>
    </LDStack>
  );
}
