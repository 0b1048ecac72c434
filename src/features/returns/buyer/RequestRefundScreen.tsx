import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { isConnectionError } from '@/data/errors/ErrorType';
import { sendOrAsk } from '@/data/sendOrAsk';
import { useNotificationsNavigation } from '@/domain/inbox/useNotificationsNavigation';
import { getLDNavigationBackButton, getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useBuyerRequestRefundMutation } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDChatPhotoSelect } from '@/kit/native/icons/LDChatPhotoSelect';
import { LDSelfResolutionEmail } from '@/kit/native/icons/LDSelfResolutionEmail';
import { LDSelfResolutionMoneyBag } from '@/kit/native/icons/LDSelfResolutionMoneyBag';
import { LDSelfResolutionShippingBox } from '@/kit/native/icons/LDSelfResolutionShippingBox';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ReturnView } from '@/navigation/routes/shipping';
import { useScreenParams } from '@/navigation/useScreenParams';
import { DescriptionInput } from '../DescriptionInput';
import { IconRow } from '../IconRow';
import { PageBody } from '../PageBody';
import { priceString } from '../priceString';
import { returnMessages } from '../returns.messages';
import { trackElements } from '../trackElements';
import { useFindBuyersReturn } from '../useFindReturn';
import { useReason } from '../useReason';
import { requestRefundMessages as messages, refundPaymentMessage } from './requestRefund.messages';

const screenName = C2CSelfResolutionScreenName.SelfResolutionRequestRefund;
const { Back, Cancel, RequestRefund } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

export function RequestRefundScreen() {
  const params = useScreenParams(LDNavigableRoute.RequestRefund, 'returnView');
  return params && <RefundRequest {...params} />;
}

/** Form in which a buyer tells the seller what is wrong. */
function RefundRequest({ returnView: { returnData } }: { returnView: ReturnView }) {
  const { formatMessage } = useIntl();
  const { reason, buttonType, checkReason, input } = useReason();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const { navigateToInbox } = useNotificationsNavigation();
  const [requestRefund] = useBuyerRequestRefundMutation();
  const findReturn = useFindBuyersReturn(returnData?.returnId);
  useLogOnce(() => track.show(Back, RequestRefund));

  const { run: send, loading } = useAction(async () => {
    if (!checkReason()) return;
    track.click(RequestRefund);
    startLoading(formatMessage(returnMessages.requestLoading));
    try {
      const returnId = returnData?.returnId ?? '';
      await sendOrAsk(
        () => requestRefund({ variables: { returnId, reasonDescription: reason } }),
        () => findReturn(ReturnViewState.BuyerViewBuyerRequestedReturn),
        isConnectionError,
      );
    } catch (failure) {
      stopLoading();
      throw failure;
    }
    setSuccessful(formatMessage(returnMessages.requestSent), navigateToInbox);
  });

  const refundAmount = priceString(returnData?.buyerDebitAmount);
  return (
    <LDScreen screenName={screenName} dismissKeyboardOnTap>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton(() => track.click(Back))]}
        rightItems={[getLDNavigationCancelButton(screenName, () => track.click(Cancel))]}
        baseTestID="buyer-request-refund-screen"
      />
      <PageBody
        footer={
          <LDButton
            title={formatMessage(messages.send)}
            buttonType={buttonType}
            loading={loading}
            isFinal
            onClick={send}
          />
        }
      >
        <DescriptionInput
          title={formatMessage(messages.prompt)}
          help={formatMessage(messages.help)}
          {...input}
        />
        <IconRow icon={LDChatPhotoSelect} title={formatMessage(messages.photos)} />
        <IconRow icon={LDSelfResolutionShippingBox} title={formatMessage(messages.respondWindow)} />
        <IconRow
          icon={LDSelfResolutionMoneyBag}
          title={formatMessage(refundPaymentMessage, { refundAmount })}
        />
        <IconRow icon={LDSelfResolutionEmail} title={formatMessage(messages.helpCenter)} />
      </PageBody>
    </LDScreen>
  );
}
