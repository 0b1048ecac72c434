import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { InfoRow } from '@/domain/shipping/InfoRow';
import { LDSelfResolutionAddPhoto } from '@/kit/native/icons/LDSelfResolutionAddPhoto';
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
import { merchantMessages as messages } from './merchant.messages';
import { orderTotal } from './orderTotal';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchantAfterClaim;
const { Close, GotIt, HowClaimsWork } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

/** Page for a buyer who waits for the marketplace to decide about their claim against a store. */
export function MerchantBPCSubmittedScreen({ claim, listing, order }: ClaimedOrder & { claim: ClaimView }) {
  const { formatMessage } = useIntl();
  const { activeClaim, buyerDetails } = claim;
  useLogOnce(() => track.show(Close, HowClaimsWork, GotIt));
  return (
    <ClaimPage
      title={formatMessage(messages.claimTitle)}
      screenName={screenName}
      baseTestID="merchant-bpc-submitted-screen"
      listing={listing}
      footer={<GotItButton screenName={screenName} />}
    >
      <LDText textType="headline3">{formatMessage(messages.claimStatus)}</LDText>
      <LDSeparator />
      <LDStack direction="column" childSeparationStep={EXTRA_SMALL_MARGIN}>
        <LDText textType="primaryBody1">{formatMessage(messages.claimNumber)}</LDText>
        <LDText selectable>{activeClaim?.claimId}</LDText>
      </LDStack>
      <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
        <InfoRow bold leftText={formatMessage(messages.claimAmount)} rightText={orderTotal(order)} />
        <InfoRow
          leftText={formatMessage(messages.claimFiled)}
          rightText={LDDateFormatter.formatToDayOfWeekMonthAndDay(activeClaim?.submittedTimestamp)}
        />
      </LDStack>
      <LDSeparator />
      <IconRow
        icon={LDSelfResolutionEmail}
        title={formatMessage(messages.claimEmailStep)}
        boldTitle={buyerDetails?.email}
      />
      <IconRow icon={LDSelfResolutionAddPhoto} title={formatMessage(messages.claimPhotoStep)} />
      <HowClaimsWorkLink screenName={screenName} />
    </ClaimPage>
  );
}
