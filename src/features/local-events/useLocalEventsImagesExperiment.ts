import { useEffect } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { enableLocalEventsImages, selectIsLocalEventsImagesEnabled } from '@/state/slices/localEvents';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** Whether events are shown with their pictures, and can be filtered. */
export function useLocalEventsImagesExperiment() {
  const { Images: isLocalEventsImagesEnabled, event_filters: isLocalEventsFiltersEnabled } = useExperiment(
    'local_-_events_filters_images_sea',
  ).value;
  const isRemembered = useAppSelector(selectIsLocalEventsImagesEnabled);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isLocalEventsImagesEnabled && !isRemembered) dispatch(enableLocalEventsImages());
  }, [isLocalEventsImagesEnabled, isRemembered, dispatch]);
  return { isLocalEventsImagesEnabled, isLocalEventsFiltersEnabled };
}
