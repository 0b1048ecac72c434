import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isConnectionError } from '@/data/errors/ErrorType';
import { sendOrAsk } from '@/data/sendOrAsk';
import { getLDNavigationBackButton, getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useSellerDeclineRefundMutation } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ReturnView } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { DescriptionInput } from '../DescriptionInput';
import { PageBody } from '../PageBody';
import { trackElements } from '../trackElements';
import { useFindSellersReturn } from '../useFindReturn';
import { useReason } from '../useReason';
import { claimWindowMessage, sellerAnswerMessages as messages } from './sellerAnswer.messages';

const screenName = C2CSelfResolutionScreenName.SelfResolutionSellerDeclinesRefund;
const { Back, Close, Decline } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Seller);

export function SellerDeclinedRefundScreen() {
  const params = useScreenParams(LDNavigableRoute.SellerDeclinedRefund, 'returnView');
  return params && <DeclinedRefund {...params} />;
}

/** Form in which a seller tells the buyer why they decline the refund. */
function DeclinedRefund({ returnView: { returnData } }: { returnView: ReturnView }) {
  const { formatMessage } = useIntl();
  const { reason, buttonType, checkReason, input } = useReason();
  const [declineRefund] = useSellerDeclineRefundMutation();
  const findReturn = useFindSellersReturn(returnData?.returnId);
  const closeFlow = useCloseScreen({ wholeFlow: true });
  useLogOnce(() => track.show(Close, Back, Decline));

  const { run: decline, loading } = useAction(async () => {
    if (!checkReason()) return;
    track.click(Decline);
    const returnId = returnData?.returnId ?? '';
    await sendOrAsk(
      () => declineRefund({ variables: { returnId, declineReturnReason: reason } }),
      () => findReturn(ReturnViewState.SellerViewSellerDeclinedReturn),
      isConnectionError,
    );
    closeFlow();
  });

  const buyerProtectionClaimWindowDays = returnData?.buyerProtectionClaimWindowDays ?? '';
  return (
    <LDScreen screenName={screenName} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.declinedTitle)}
        leftItems={[getLDNavigationBackButton(() => track.click(Back))]}
        rightItems={[getLDNavigationCancelButton(screenName)]}
        baseTestID="seller-declined-refund-screen"
      />
      <PageBody
        footer={
          <LDButton
            title={formatMessage(messages.declinedSend)}
            buttonType={buttonType}
            loading={loading}
            isFinal
            onClick={decline}
          />
        }
      >
        <DescriptionInput
          title={formatMessage(messages.declinedPrompt)}
          help={formatMessage(messages.declinedHelp)}
          {...input}
        />
        <LDText textType="secondaryBody2">
          {formatMessage(claimWindowMessage, { buyerProtectionClaimWindowDays })}
        </LDText>
      </PageBody>
    </LDScreen>
  );
}
