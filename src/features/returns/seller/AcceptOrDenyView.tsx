import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { sendOrAsk } from '@/data/sendOrAsk';
import { useAction } from '@/frame/useAction';
import { useSellerAcceptRefundMutation } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ReturnView } from '@/navigation/routes/shipping';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { PageBody } from '../PageBody';
import { SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { useFindSellersReturn } from '../useFindReturn';
import { BuyerRequestedReturnView } from './BuyerRequestedReturnView';
import { answerByMessage, sellerReturnMessages as messages, requestedMessage } from './sellerReturn.messages';

const { Accept, Decline } = SelfResolutionElementName;
const track = trackElements(
  C2CSelfResolutionScreenName.SelfResolutionSellerViewsPendingRefund,
  SelfResolutionUserRoleType.Seller,
);

/** Page on which a seller accepts or declines the buyer's request for a refund. */
export function AcceptOrDenyView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const {
    returnId = '',
    buyerName,
    buyerRequestReturnTime,
    buyerRequestReturnExpirationTime,
  } = data.returnData ?? {};
  const [acceptRefund] = useSellerAcceptRefundMutation();
  const findReturn = useFindSellersReturn(returnId);
  const openOnTop = useOpenOnTop();
  useLogOnce(() => track.show(Decline, Accept));

  const { run: accept, loading } = useAction(async () => {
    track.click(Accept);
    const returnView = await sendOrAsk(
      async () => (await acceptRefund({ variables: { returnId } })).data.returnSellerAccept,
      () => findReturn(ReturnViewState.SellerViewSellerAcceptedReturn),
    );
    openOnTop(() => LDNavigation.navigateToRoute(LDNavigableRoute.SellerAcceptedRefund, { returnView }));
  });

  const decline = () => {
    track.click(Decline);
    LDNavigation.navigateToRoute(LDNavigableRoute.SellerDeclinedRefund, { returnView: data });
  };

  const expirationDate = LDDateFormatter.formatToTimeMonthAndDay(buyerRequestReturnExpirationTime);
  return (
    <PageBody
      footer={
        <LDStack direction="row" childSeparationStep={SMALL_MARGIN}>
          <LDFlex direction="column" grow={1} basis={0}>
            <LDButton
              title={formatMessage(messages.decline)}
              buttonType="secondary"
              disabled={loading}
              onClick={decline}
            />
          </LDFlex>
          <LDFlex direction="column" grow={1} basis={0}>
            <LDButton title={formatMessage(messages.accept)} loading={loading} isFinal onClick={accept} />
          </LDFlex>
        </LDStack>
      }
    >
      <LDText textType="headline3">{formatMessage(requestedMessage, { buyerName: buyerName ?? '' })}</LDText>
      {buyerRequestReturnTime && (
        <LDText textType="secondaryBody2" color="secondary">
          {LDDateFormatter.formatToTimeMonthAndDay(buyerRequestReturnTime)}
        </LDText>
      )}
      {buyerRequestReturnExpirationTime && (
        <LDText>{formatMessage(answerByMessage, { expirationDate })}</LDText>
      )}
      <BuyerRequestedReturnView data={data} />
    </PageBody>
  );
}
