import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationBackButton, getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useCreateClaimMutation } from '@/graphql/generated/claims';
import { LDSelfResolutionAddPhoto } from '@/kit/native/icons/LDSelfResolutionAddPhoto';
import { LDSelfResolutionEmail } from '@/kit/native/icons/LDSelfResolutionEmail';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ClaimReasonParams } from '@/navigation/routes/shipping';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useScreenParams } from '@/navigation/useScreenParams';
import { DescriptionInput } from '../DescriptionInput';
import { IconRow } from '../IconRow';
import { PageBody } from '../PageBody';
import { returnMessages } from '../returns.messages';
import { trackElements } from '../trackElements';
import { useReason } from '../useReason';
import { merchantMessages as messages } from './merchant.messages';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchantReasonEntry;
const { Back, Close, RequestRefund } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

export function RequestMerchantRefundDescriptionScreen() {
  const params = useScreenParams(
    LDNavigableRoute.RequestMerchantRefundDescription,
    'claimReasonKey',
    'order',
  );
  return params && <ClaimDescription {...params} />;
}

/** Form in which a buyer tells a store what went wrong. */
function ClaimDescription(params: ClaimReasonParams) {
  const { claimReasonKey, claimReasonDisplayString, claimType, order, listing, buyerDetails } = params;
  const { formatMessage } = useIntl();
  const { reason, buttonType, checkReason, input } = useReason();
  const { startLoading, stopLoading, setSuccessful } = useLoadingState();
  const openOnTop = useOpenOnTop();
  const [createClaim] = useCreateClaimMutation();
  useLogOnce(() => track.show(Back, Close, RequestRefund));

  const { run: send, loading } = useAction(async () => {
    track.click(RequestRefund);
    if (!checkReason()) return;
    startLoading(formatMessage(returnMessages.requestLoading));
    const variables = {
      claimReasonKey,
      claimType,
      description: reason,
      orderId: order.orderId,
      lineItemId: order.lineItemId ?? '',
    };
    const answer = await createClaim({ variables }).catch((failure) => {
      stopLoading();
      throw failure;
    });
    setSuccessful(formatMessage(returnMessages.requestSent));
    const claim = answer.data.createClaim;
    openOnTop(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.MerchantRefundRequestSubmitted, {
        claim,
        listing,
        order,
        eligibleForBPC: false,
      }),
    );
  });

  return (
    <LDScreen screenName={screenName} dismissKeyboardOnTap>
      <LDNavigationBar
        title={claimReasonDisplayString}
        leftItems={[getLDNavigationBackButton(() => track.click(Back))]}
        rightItems={[getLDNavigationCancelButton(screenName, () => track.click(Close))]}
        baseTestID="request-mechant-refund-description-screen"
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
          title={formatMessage(messages.descriptionPrompt)}
          help={formatMessage(messages.descriptionHelp)}
          {...input}
        />
        <IconRow
          icon={LDSelfResolutionEmail}
          title={formatMessage(messages.emailStep)}
          boldTitle={buyerDetails?.email}
        />
        <IconRow icon={LDSelfResolutionAddPhoto} title={formatMessage(messages.photoStep)} />
      </PageBody>
    </LDScreen>
  );
}
