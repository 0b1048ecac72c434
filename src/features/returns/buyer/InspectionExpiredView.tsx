import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDSelfResolutionReturnBoxDisabled } from '@/kit/native/icons/LDSelfResolutionReturnBoxDisabled';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { ReturnView } from '@/navigation/routes/shipping';
import { Illustration } from '../Illustration';
import { PageBody } from '../PageBody';
import { EXTRA_SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { BuyerListingHeader } from './BuyerListingHeader';
import {
  expiredDateMessage,
  expiredExplanationMessage,
  expiredStatusMessage,
  inspectMessages as messages,
} from './inspect.messages';
import { RateSellerButton } from './RateSellerButton';
import { SellerPaidNote } from './SellerPaidNote';

const screenName = C2CSelfResolutionScreenName.SelfResolutionLateInspect;
const { LearnMore, RateSeller } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

/** Page for a buyer who hasn't said in time whether the parcel is as it should be. */
export function InspectionExpiredView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { inspectionExpirationTime } = data.returnData ?? {};
  useLogOnce(() => track.show(LearnMore, RateSeller));

  const learnMore = () => {
    track.click(LearnMore);
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  const expirationDate = LDDateFormatter.formatToTimeMonthAndDay(inspectionExpirationTime);
  const days = { inspectionWindowDays: data.returnData?.inspectionWindowDays ?? '' };
  return (
    <PageBody footer={<RateSellerButton data={data} screenName={screenName} />}>
      <BuyerListingHeader data={data} />
      <LDStack direction="column" childSeparationStep={EXTRA_SMALL_MARGIN}>
        <LDText textType="headline3">{formatMessage(expiredStatusMessage, days)}</LDText>
        <LDText textType="secondaryBody2" color="error">
          {formatMessage(expiredDateMessage, { expirationDate })}
        </LDText>
      </LDStack>
      <Illustration icon={LDSelfResolutionReturnBoxDisabled} />
      <LDText textType="primaryBody1">{formatMessage(expiredExplanationMessage, days)}</LDText>
      <LDText textType="secondaryBody2" color="link" onPress={learnMore}>
        {formatMessage(messages.expiredLearnMore)}
      </LDText>
      <SellerPaidNote data={data} />
    </PageBody>
  );
}
