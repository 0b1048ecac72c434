import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { LDSelfResolutionEmail } from '@/kit/native/icons/LDSelfResolutionEmail';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import type { ClaimedOrder, ClaimView } from '@/navigation/routes/shipping';
import { IconRow } from '../IconRow';
import { EXTRA_SMALL_MARGIN, SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { ClaimPage } from './ClaimPage';
import { GotItButton } from './GotItButton';
import { HowClaimsWorkLink } from './HowClaimsWorkLink';
import { deniedMessage, merchantMessages as messages } from './merchant.messages';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchantClaimDenied;
const { Close, GotIt, HowClaimsWork } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

type Props = Pick<ClaimedOrder, 'listing'> & { claim: ClaimView };

/** Page for a buyer whose claim the marketplace has denied. */
export function MerchantBPCDeniedScreen({ claim: { activeClaim, buyerDetails }, listing }: Props) {
  const { formatMessage } = useIntl();
  const { formatToDayOfWeekMonthAndDay: format } = LDDateFormatter;
  const claimDenialDate = format(activeClaim?.deniedTimestamp);
  useLogOnce(() => track.show(Close, HowClaimsWork, GotIt));
  return (
    <ClaimPage
      title={formatMessage(messages.deniedTitle)}
      screenName={screenName}
      baseTestID="merchant-bpc-denied-screen."
      listing={listing}
      footer={<GotItButton screenName={screenName} />}
    >
      <LDText textType="headline3">{formatMessage(deniedMessage, { claimDenialDate })}</LDText>
      <LDSeparator />
      <LDStack direction="column" childSeparationStep={EXTRA_SMALL_MARGIN}>
        <LDText textType="primaryBody1">{formatMessage(messages.deniedNumber)}</LDText>
        <LDText>{activeClaim?.claimId}</LDText>
      </LDStack>
      <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
        <InfoRow
          leftText={formatMessage(messages.deniedFiled)}
          rightText={format(activeClaim?.submittedTimestamp)}
        />
        <InfoRow leftText={formatMessage(messages.deniedClosed)} rightText={claimDenialDate} />
      </LDStack>
      <LDSeparator />
      <IconRow
        icon={LDSelfResolutionEmail}
        title={formatMessage(messages.deniedStep)}
        boldTitle={buyerDetails?.email}
      />
      <HowClaimsWorkLink screenName={screenName} />
    </ClaimPage>
  );
}
