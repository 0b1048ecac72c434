import { useSyncExternalStore } from 'react';
import type { AppTimingMeasurement } from './appTiming';

type AppStartMetrics = Partial<Record<(typeof metricNames)[AppTimingMeasurement], number>>;

const metricNames = {
  NativeLaunchTime: 'nativeLaunchTime',
  OtherNativeTime: 'otherNativeTime',
  BundleExecutionTime: 'bundleExecutionTime',
  JSSkeletonLoaderTime: 'jsSkeletonLoaderStartTime',
  JSLoadingTime: 'jsLoadingStartTime',
  JSReadyTime: 'jsReadyStartTime',
} as const satisfies Record<AppTimingMeasurement, string>;

let metrics: AppStartMetrics = {};
const listeners = new Set<() => void>();

export const setAppStartMetric = (measurement: AppTimingMeasurement, duration: number): void => {
  metrics = { ...metrics, [metricNames[measurement]]: duration };
  for (const listener of listeners) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** How long the parts of the start took, in milliseconds; a part that isn't over yet is absent. */
export const useAppTimingContext = () => ({
  appStartMetrics: useSyncExternalStore(subscribe, () => metrics),
});
