import { useEffect, useEffectEvent } from 'react';
import { logError } from '@/platform/debugLog';
import { nativeStartMarks } from '@/platform/device/performance';

export enum AppTimingMark {
  NativeLaunchStartTime = 'NativeLaunchStartTime',
  NativeLaunchEndTime = 'NativeLaunchEndTime',
  BundleExecutionStartTime = 'BundleExecutionStartTime',
  BundleExecutionEndTime = 'BundleExecutionEndTime',
  JSAppStartTime = 'JSAppStartTime',
  JSAppSkeletonLoaderTime = 'JSAppSkeletonLoaderTime',
  JSAppLoadingTime = 'JSAppLoadingTime',
  JSAppReadyTime = 'JSAppReadyTime',
}

export enum AppTimingMeasurement {
  NativeLaunchTime = 'NativeLaunchTime',
  OtherNativeTime = 'OtherNativeTime',
  BundleExecutionTime = 'BundleExecutionTime',
  JSSkeletonLoaderTime = 'JSSkeletonLoaderTime',
  JSLoadingTime = 'JSLoadingTime',
  JSReadyTime = 'JSReadyTime',
}

const { NativeLaunchTime, OtherNativeTime, BundleExecutionTime } = AppTimingMeasurement;
const { JSSkeletonLoaderTime, JSLoadingTime, JSReadyTime } = AppTimingMeasurement;

type Span = readonly [measurement: AppTimingMeasurement, from: AppTimingMark, to: AppTimingMark];

const nativeSpans: readonly Span[] = [
  [NativeLaunchTime, AppTimingMark.NativeLaunchStartTime, AppTimingMark.NativeLaunchEndTime],
  [OtherNativeTime, AppTimingMark.NativeLaunchEndTime, AppTimingMark.BundleExecutionStartTime],
  [BundleExecutionTime, AppTimingMark.BundleExecutionStartTime, AppTimingMark.BundleExecutionEndTime],
];

const scriptSpans: readonly Span[] = [
  [JSSkeletonLoaderTime, AppTimingMark.JSAppStartTime, AppTimingMark.JSAppSkeletonLoaderTime],
  [JSLoadingTime, AppTimingMark.JSAppStartTime, AppTimingMark.JSAppLoadingTime],
  [JSReadyTime, AppTimingMark.JSAppLoadingTime, AppTimingMark.JSAppReadyTime],
];

export type AppTimingAction = { type: AppTimingMeasurement; payload: PerformanceMeasure };

/** Marks a moment of the start. Only the first of a name counts: a root that is drawn again hasn't started again. */
export const markAppTiming = (mark: AppTimingMark): void => {
  if (performance.getEntriesByName(mark, 'mark').length === 0) performance.mark(mark);
};

const measure = (
  spans: readonly Span[],
  timeOf: (mark: AppTimingMark) => number | undefined,
  dispatch: (action: AppTimingAction) => void,
) => {
  for (const [type, from, to] of spans) {
    try {
      const [start, end] = [timeOf(from), timeOf(to)];
      if (start === undefined || end === undefined) throw new Error(`${type} lacks a mark`);
      dispatch({ type, payload: performance.measure(type, { start, end }) });
    } catch (error) {
      logError(error, 'PerformanceObserverMark');
    }
  }
};

/** Tells how long the parts of the start took, once each is over. */
export const useAppStartObservers = ({ dispatch }: { dispatch: (action: AppTimingAction) => void }) => {
  const report = useEffectEvent(dispatch);
  useEffect(() => {
    const native = new Map<string, number>(
      nativeStartMarks().map(({ name, startTime }) => [name, startTime]),
    );
    if (native.has(AppTimingMark.BundleExecutionEndTime)) {
      measure(nativeSpans, (mark) => native.get(mark), report);
    }
    if (!globalThis.PerformanceObserver) return undefined;
    const observer = new PerformanceObserver((batch) => {
      if (batch.getEntriesByName(AppTimingMark.JSAppReadyTime).length === 0) return;
      observer.disconnect();
      measure(scriptSpans, (mark) => performance.getEntriesByName(mark, 'mark')[0]?.startTime, report);
    });
    observer.observe({ type: 'mark' });
    return () => observer.disconnect();
  }, []);
};
