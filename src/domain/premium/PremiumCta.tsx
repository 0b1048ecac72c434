import { useIntl } from 'react-intl';
import { messages } from '@/domain/promotions/promotions.messages';
import { Text } from '@/kit/core/Text';

/** "Get Lindora Premium", with weight on the name. */
export function PremiumCta() {
  const { formatMessage } = useIntl();
  return (
    <Text variant="inherit" color="inherit">
      {formatMessage(messages.premiumCTAGet)}{' '}
      <Text variant="inherit" color="inherit" cx={{ fontWeight: '900' }}>
        {formatMessage(messages.premiumCTALindora)}
      </Text>{' '}
      {formatMessage(messages.premiumCTAPremium)}
    </Text>
  );
}
