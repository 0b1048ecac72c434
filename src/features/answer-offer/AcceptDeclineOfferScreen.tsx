import { useIntl } from 'react-intl';
import { transformConsumerOrder } from '@/data/transforms/transformOrders';
import { Amounts } from '@/domain/shipping/Amounts';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { TransactionState } from '@/graphql/generated/schema';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { answerOfferMessages as messages } from './answerOffer.messages';
import { BuyerSection } from './BuyerSection';
import { OfferButtons } from './OfferButtons';
import { OfferHeader } from './OfferHeader';
import { SellerSection } from './SellerSection';
import { shippingBuyerStatusMessage, shippingSellerStatusMessage } from './statusMessages';
import { type Offer, useOffer } from './useOffer';
import { useOfferAnalytics } from './useOfferAnalytics';

/** An offer for a shipped item, as its buyer or its seller sees it. */
export function AcceptDeclineOfferScreen() {
  const params = useScreenParams(LDNavigableRoute.AcceptDeclineOffer, 'buyerId');
  return params && <OpenedOffer {...params} />;
}

function OpenedOffer(params: ParamsOf<typeof LDNavigableRoute.AcceptDeclineOffer>) {
  const { formatMessage } = useIntl();
  const offer = useOffer(params);
  const isLoaded = offer.transaction && offer.listing;
  return (
    <LDScreen screenName="AcceptDeclineOfferScreen">
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationCloseButton()]}
        baseTestID="accept-decline-offer-screen"
      />
      {isLoaded && <OfferContent offer={offer} buyerId={params.buyerId} />}
      {!isLoaded && Boolean(offer.error) && (
        <LDCommonErrorState error={offer.error} buttonHandler={offer.retry} />
      )}
      {!isLoaded && !offer.error && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
    </LDScreen>
  );
}

function OfferContent({ offer, buyerId }: { offer: Offer; buyerId: string }) {
  const { formatMessage } = useIntl();
  const analytics = useOfferAnalytics(offer, buyerId);
  const { isBuyer, transaction } = offer;
  const state = transaction?.transactionState;
  const isOpen = state === TransactionState.BuyerMadeOffer;
  const isAgreed = state === TransactionState.SellerAcceptedOffer;
  const status = state && (isBuyer ? shippingBuyerStatusMessage : shippingSellerStatusMessage)[state];
  const order = transformConsumerOrder({ order: transaction });
  return (
    <>
      <LDScrollView>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={5}>
            <OfferHeader offer={offer} />
            <LDSeparator />
            {status && <LDText textType="primaryBody1">{formatMessage(status)}</LDText>}
            {order && <Amounts {...order.orderSummary} />}
            <LDSeparator />
            {isBuyer && (isOpen || isAgreed) && <BuyerSection analytics={analytics} isOpen={isOpen} />}
            {!isBuyer && <SellerSection showLabelLines={isAgreed} showAgreementLine={isOpen} />}
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <OfferButtons offer={offer} buyerId={buyerId} analytics={analytics} />
      </LDMargin>
    </>
  );
}
