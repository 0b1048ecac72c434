import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { HelpArticleId } from '@/config/HelpArticleId';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { ClaimedOrder, ClaimView } from '@/navigation/routes/shipping';
import { trackElements } from '../trackElements';
import { ClaimPage } from './ClaimPage';
import { GotItButton } from './GotItButton';
import { expiredMessage, merchantMessages as messages } from './merchant.messages';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchantTooLate;
const { Close, GotIt, LearnMore } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

type Props = Pick<ClaimedOrder, 'listing'> & { claim: ClaimView };

/** Page for a buyer who hasn't asked a store for a refund in time. */
export function MerchantRefundWindowExpiredScreen({ claim, listing }: Props) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  useLogOnce(() => track.show(Close, LearnMore, GotIt));

  const learnMore = () => {
    track.click(LearnMore);
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  const deadline = claim.claimEligibility?.claimSubmissionDeadline?.date;
  const expirationDate = LDDateFormatter.formatToTimeDayOfWeekMonthAndDay(deadline);
  return (
    <ClaimPage
      title={formatMessage(messages.expiredTitle)}
      screenName={screenName}
      baseTestID="merchant-refund-windows-expired-screen"
      listing={listing}
      footer={<GotItButton screenName={screenName} />}
    >
      <LDText textType="headline3">{formatMessage(messages.expiredStatus)}</LDText>
      <LDText color="error">{formatMessage(expiredMessage, { expirationDate })}</LDText>
      <LDText>
        {formatMessage(messages.expiredInfo)}
        <LDText color="link" onPress={learnMore}>
          {formatMessage(commonActions.learnMore)}
        </LDText>
      </LDText>
      <LDText>{formatMessage(messages.expiredContact)}</LDText>
    </ClaimPage>
  );
}
