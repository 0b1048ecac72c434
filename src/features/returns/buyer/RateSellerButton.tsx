import { useIntl } from 'react-intl';
import {
  type C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { LDButton } from '@/kit/native/LDButton';
import type { ReturnView } from '@/navigation/routes/shipping';
import { returnMessages } from '../returns.messages';
import { trackElements } from '../trackElements';

interface RateSellerButtonProps {
  data: ReturnView;
  screenName: keyof typeof C2CSelfResolutionScreenName;
}

export function RateSellerButton({ data: { returnData }, screenName }: RateSellerButtonProps) {
  const { formatMessage } = useIntl();
  const { navigateToRateUser } = useRateUserNavigation();
  const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

  const rate = () => {
    track.click(SelfResolutionElementName.RateSeller);
    navigateToRateUser({ listingId: returnData?.listingId ?? undefined });
  };
  return <LDButton title={formatMessage(returnMessages.rateSeller)} onClick={rate} />;
}
