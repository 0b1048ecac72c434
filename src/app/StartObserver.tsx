import {
  type AppTimingAction,
  AppTimingMeasurement,
  useAppStartObservers,
} from '@/analytics/performance/appTiming';
import { setAppStartMetric } from '@/analytics/performance/useAppTimingContext';
import { setPerformance } from '@/state/slices/performance';
import { useAppDispatch } from '@/state/store';

const shown: Partial<Record<AppTimingMeasurement, string>> = {
  [AppTimingMeasurement.NativeLaunchTime]: 'appStartNative',
  [AppTimingMeasurement.JSLoadingTime]: 'appStartLoading',
  [AppTimingMeasurement.JSReadyTime]: 'appStartReady',
};

/** Keeps the timings of the start for the developers' overlay and screen. */
export const StartObserver = () => {
  const dispatch = useAppDispatch();
  useAppStartObservers({
    dispatch: ({ type, payload }: AppTimingAction) => {
      setAppStartMetric(type, payload.duration);
      const name = shown[type];
      if (name) dispatch(setPerformance({ [name]: payload.duration }));
    },
  });
  return null;
};
