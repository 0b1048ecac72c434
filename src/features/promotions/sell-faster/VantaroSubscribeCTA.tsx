import { useIntl } from 'react-intl';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { Button } from '@/kit/core/Button';
import type { Cx } from '@/kit/core/theme/cx';
import { sellFasterMessages as messages } from './sellFaster.messages';

interface VantaroSubscribeCTAProps {
  isFreeTrialAvailable: boolean;
  isSubscriptionSelected: boolean;
  onNextTapped: () => void;
  disabled?: boolean;
  testId?: string;
  cx?: Cx;
}

/** Button that leads to the subscription, or buys what else is chosen. */
export function VantaroSubscribeCTA({
  isFreeTrialAvailable,
  isSubscriptionSelected,
  onNextTapped,
  ...props
}: VantaroSubscribeCTAProps) {
  const { formatMessage } = useIntl();
  const { trackSellFasterClick } = usePromotedAnalytics();
  const subscribe = isFreeTrialAvailable ? messages.startTrial : messages.getVantaro;
  const press = () => {
    if (isSubscriptionSelected) trackSellFasterClick();
    onNextTapped();
  };
  return (
    <Button {...props} variant="primary" onClick={press}>
      {formatMessage(isSubscriptionSelected ? subscribe : messages.next)}
    </Button>
  );
}
