import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Text } from '@/kit/core/Text';
import { tileMessages as messages } from './tile.messages';

const MINUTES = 60;

/** How soon a provider answers, in hours or, below one, in minutes. */
export function ResponseTime({ hours }: { hours: number }) {
  const { formatMessage } = useIntl();
  const isInHours = hours >= 1;
  const responseTime = Math.round(isInHours ? hours : hours * MINUTES);
  return formatMessage(isInHours ? messages.responseHours : messages.responseMinutes, {
    responseTime,
    plural: String(responseTime > 1),
    highlight: (parts: ReactNode) => (
      <Text key="highlight" variant="secondaryBody1">
        {parts}
      </Text>
    ),
  });
}
