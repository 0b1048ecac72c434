import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { PageBody } from '../PageBody';
import { trackElements } from '../trackElements';
import { BuyerListingHeader } from './BuyerListingHeader';
import { inspectMessages as messages } from './inspect.messages';
import { RateSellerButton } from './RateSellerButton';

const screenName = C2CSelfResolutionScreenName.InspectAfterLooksGood;
const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);

/** Page for a buyer who was content with the parcel. */
export function InspectionClosedView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  useLogOnce(() => track.show(SelfResolutionElementName.RateSeller));
  return (
    <PageBody footer={<RateSellerButton data={data} screenName={screenName} />}>
      <BuyerListingHeader data={data} />
      <LDText textType="headline3">{formatMessage(messages.closedStatus)}</LDText>
      <LDText textType="secondaryBody2">{formatMessage(messages.closedNoRefund)}</LDText>
    </PageBody>
  );
}
