import { useState } from 'react';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { type AdEvent, clearAdEvents, selectAdEvents } from '@/state/slices/adsDevSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { EventLogScreen } from '../events/EventLogScreen';
import { EventRow } from '../events/EventRow';

const matches = (event: AdEvent, term: string) =>
  Object.values(event).some((value) => value?.toLowerCase().includes(term.toLowerCase()));

/** What became of the ads since the app was started, as it happens. */
export function AdEventAnalyticsScreen() {
  const dispatch = useAppDispatch();
  const events = useAppSelector(selectAdEvents);
  const [searchTerm, setSearchTerm] = useState('');
  return (
    <EventLogScreen
      title="Ad event analytics"
      searchTerm={searchTerm}
      onSearch={setSearchTerm}
      onClearEvents={() => dispatch(clearAdEvents())}
      testId="AdEventAnalyticsScreen"
    >
      <ScreenContent>
        <FastList
          data={events.filter((event) => matches(event, searchTerm))}
          keyExtractor={({ eventId }) => eventId}
          renderItem={({ item }) => <AdEventAnalyticsRow event={item} />}
        />
      </ScreenContent>
    </EventLogScreen>
  );
}

const AdEventAnalyticsRow = ({ event }: { event: AdEvent }) => (
  <EventRow
    id={event.eventId}
    params={Object.entries(event).flatMap(([key, value]) => (value ? [{ key, value }] : []))}
  >
    <Text variant="primaryBody1">{event.eventType}</Text>
    <Text variant="secondaryBody2">{event.timestamp}</Text>
  </EventRow>
);
