import { useEffect } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { enableLocalEventsV2, selectIsLocalEventsV2Enabled } from '@/state/slices/localEvents';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { LocalEventsElementName } from './localEventsNames';
import { logUserHasLocalEventFeed } from './logUserHasLocalEventFeed';

/** Whether people are offered the events of their area. The first time on a device is reported. */
export function useLocalEventsV2Experiment() {
  const isLocalEventsV2Enabled = useExperiment('services_-_local_events_phase_2_sea').get(
    'has_local_events_phase2_Sea',
  );
  const isReported = useAppSelector(selectIsLocalEventsV2Enabled);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isLocalEventsV2Enabled || isReported) return;
    logUserHasLocalEventFeed(LocalEventsElementName.LocalEventsV2Feed);
    dispatch(enableLocalEventsV2());
  }, [isLocalEventsV2Enabled, isReported, dispatch]);
  return { isLocalEventsV2Enabled };
}
