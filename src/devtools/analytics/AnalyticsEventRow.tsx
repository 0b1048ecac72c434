import { Text } from '@/kit/core/Text';
import type { LoggedEvent } from '@/state/slices/analytics';
import { EventRow } from '../events/EventRow';

export const AnalyticsEventRow = ({ item }: { item: LoggedEvent }) => (
  <EventRow id={item.id} params={item.params}>
    <Text variant="primaryBody1">
      {item.name}
      <Text variant="secondaryBody2">{` | Channel: ${item.provider}`}</Text>
    </Text>
    <Text variant="secondaryBody2">{item.screen}</Text>
    <Text variant="secondaryBody2" color="secondary">
      {item.timestamp}
    </Text>
  </EventRow>
);
