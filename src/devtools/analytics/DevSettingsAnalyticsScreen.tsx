import { useEffect, useRef, useState } from 'react';
import { FilterBar } from '@/domain/filters/bar/FilterBar';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { Quillot } from '@/kit/core/Quillot';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAppStateActive } from '@/platform/device/appState';
import { Alert } from '@/platform/screen/alert';
import { clearEvents, type LoggedEvent, selectEvents } from '@/state/slices/analytics';
import { selectShowDeveloperSettings } from '@/state/slices/devSettings';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { EventLogScreen } from '../events/EventLogScreen';
import { AnalyticsEventRow } from './AnalyticsEventRow';
import { isShownEvent } from './isShownEvent';
import { useAnalyticsFilters } from './useAnalyticsFilters';

const RESET = 'Reset';

const readLog = () => selectEvents(store.getState());

/** What the app has told the analytics services since it was started. */
export function DevSettingsAnalyticsScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(selectShowDeveloperSettings);
  const list = useRef<FastListRef<LoggedEvent>>(null);
  /** A copy, which stands still while it is read: the app goes on logging. */
  const [events, setEvents] = useState(readLog);
  const [searchTerm, setSearchTerm] = useState('');
  const { filters, searchParams, onApply, onReset } = useAnalyticsFilters();

  useEffect(() => {
    if (!isOpen) return;
    setEvents(readLog());
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [isOpen]);
  useAppStateActive(() => setEvents(readLog()));

  const clear = () =>
    Alert.alert('Clear Events', 'Are you sure you want to clear all logged events?', [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Clear',
        style: 'destructive',
        onPress: () => {
          dispatch(clearEvents());
          setEvents([]);
        },
      },
    ]);

  return (
    <EventLogScreen
      title="Analytics"
      searchTerm={searchTerm}
      onSearch={setSearchTerm}
      onClearEvents={clear}
      testId="DevSettingsAnalyticsScreen"
    >
      <ScreenContent>
        <Box cx={styles.filters}>
          <FilterBar filterGroups={filters.map((filter) => [filter])} onApply={onApply} cx={styles.pills} />
          <Button variant="flat" size="small" onClick={onReset}>
            {RESET}
          </Button>
        </Box>
        <FastList
          ref={list}
          data={events.filter((event) => isShownEvent(event, { searchTerm, searchParams }))}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <AnalyticsEventRow item={item} />}
          ListEmptyComponent={
            <EmptyState
              icon={<Quillot variant="notfound" />}
              title="No events logged"
              description="When life gives you an empty calendar, make plans to nap!"
            />
          }
        />
      </ScreenContent>
    </EventLogScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  filters: { flexDirection: 'row', alignItems: 'center', padding: spacing(1, 2) },
  pills: { flexGrow: 1, flexShrink: 1 },
}));
