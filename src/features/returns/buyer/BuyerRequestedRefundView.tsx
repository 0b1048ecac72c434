import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { HelpArticleId } from '@/config/HelpArticleId';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { ReturnView } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { PageBody } from '../PageBody';
import { priceString } from '../priceString';
import { SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { BuyerListingHeader } from './BuyerListingHeader';
import { inspectMessages as messages } from './inspect.messages';

const { WhatsNext } = SelfResolutionElementName;
const track = trackElements(
  C2CSelfResolutionScreenName.InspectAfterRequestingSelfResolution,
  SelfResolutionUserRoleType.Buyer,
);

/** Page for a buyer who waits for the seller to answer their request for a refund. */
export function BuyerRequestedRefundView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { buyerDebitAmount, buyerRequestReturnTime, buyerRequestReturnExpirationTime } =
    data.returnData ?? {};
  useLogOnce(() => track.show(WhatsNext));

  const showWhatsNext = () => {
    track.click(WhatsNext);
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  return (
    <PageBody footer={<LDButton title={formatMessage(commonActions.gotIt)} onClick={dismiss} />}>
      <BuyerListingHeader data={data} />
      <LDText textType="headline3">{formatMessage(messages.requestedStatus)}</LDText>
      <LDSeparator />
      <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
        <InfoRow
          bold
          leftText={formatMessage(messages.refundTotal)}
          rightText={priceString(buyerDebitAmount)}
        />
        <InfoRow
          leftText={formatMessage(messages.requestDate)}
          rightText={LDDateFormatter.formatToMonthAndDay(buyerRequestReturnTime)}
        />
        <InfoRow
          leftText={formatMessage(messages.sellerDecision)}
          rightText={LDDateFormatter.formatToTimeMonthAndDay(buyerRequestReturnExpirationTime)}
        />
      </LDStack>
      <LDSeparator />
      <LDText textType="secondaryBody2" color="link" textAlign="center" onPress={showWhatsNext}>
        {formatMessage(messages.whatsNext)}
      </LDText>
    </PageBody>
  );
}
