import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  LDSelfResolutionAnalyticsController,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { LDSelfResolutionAddPhoto } from '@/kit/native/icons/LDSelfResolutionAddPhoto';
import { LDSelfResolutionEmail } from '@/kit/native/icons/LDSelfResolutionEmail';
import { LDButton } from '@/kit/native/LDButton';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { SentClaimParams } from '@/navigation/routes/shipping';
import { IconRow } from '../IconRow';
import { returnMessages } from '../returns.messages';
import { SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { ClaimPage } from './ClaimPage';
import { merchantMessages as messages } from './merchant.messages';
import { orderTotal } from './orderTotal';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchantSent;
const { Close, GetHelp, PleaseWait } = SelfResolutionElementName;
const { Buyer } = SelfResolutionUserRoleType;
const track = trackElements(screenName, Buyer);

/** Page for a buyer who waits for a store's answer. After the store the marketplace decides. */
export function MerchantRefundRequestSubmittedScreenContent({
  claim: { activeClaim, buyerDetails },
  listing,
  order,
  eligibleForBPC,
}: SentClaimParams) {
  const { formatMessage } = useIntl();
  const { BuyerProtectionForm } = useSettingsWebViewLinks();
  useLogOnce(() => {
    track.show(Close);
    if (eligibleForBPC) track.show(GetHelp);
    else {
      LDSelfResolutionAnalyticsController.trackSelfResolutionUIEventShow(
        PleaseWait,
        screenName,
        Buyer,
        AnalyticsElementType.Text,
      );
    }
  });

  const getHelp = () => {
    track.click(GetHelp);
    LDCommonNavs.presentWebView(BuyerProtectionForm(order.orderId));
  };
  return (
    <ClaimPage
      title={formatMessage(messages.submittedTitle)}
      screenName={screenName}
      baseTestID="merchant-refund-submitted-screen"
      listing={listing}
      isFinal
      footer={
        <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
          <LDText textType="secondaryBody2" textAlign="center">
            {formatMessage(eligibleForBPC ? messages.helpContext : messages.noHelpYet)}
          </LDText>
          <LDButton
            title={formatMessage(returnMessages.getHelp)}
            disabled={!eligibleForBPC}
            onClick={getHelp}
          />
        </LDStack>
      }
    >
      <LDText textType="headline3">{formatMessage(messages.submittedStatus)}</LDText>
      <LDSeparator />
      <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
        <InfoRow bold leftText={formatMessage(messages.amount)} rightText={orderTotal(order)} />
        <InfoRow
          leftText={formatMessage(messages.date)}
          rightText={LDDateFormatter.formatToDayOfWeekMonthAndDay(activeClaim?.submittedTimestamp)}
        />
        <InfoRow
          leftText={formatMessage(messages.seller)}
          rightText={LDDateFormatter.formatToTimeDayOfWeekMonthAndDay(activeClaim?.responseDeadline?.date)}
        />
      </LDStack>
      <LDSeparator />
      <IconRow
        icon={LDSelfResolutionEmail}
        title={formatMessage(messages.emailStep)}
        boldTitle={buyerDetails?.email}
      />
      <IconRow icon={LDSelfResolutionAddPhoto} title={formatMessage(messages.photoStep)} />
    </ClaimPage>
  );
}
