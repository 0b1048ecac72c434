import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { PromotedValueProp } from './PromotedValueProp';
import { featureMessages } from './plans.messages';

interface SubscriptionFeatureListProps {
  isFreeTrialAvailable?: boolean;
  /** How many of the features the chosen plan has. */
  activeLen: number;
}

export function SubscriptionFeatureList({
  isFreeTrialAvailable = false,
  activeLen,
}: SubscriptionFeatureListProps) {
  const { formatMessage } = useIntl();
  const features = Object.values(featureMessages).filter(
    (message) => isFreeTrialAvailable || message !== featureMessages.trial,
  );
  return (
    <Box>
      {features.map((message, index) => (
        <PromotedValueProp
          key={message.id}
          available={index < activeLen}
          description={formatMessage(message)}
        />
      ))}
    </Box>
  );
}
