import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { countExposure, disableExposure, selectExposure } from '../slices/exposureTracking';
import type { RootState } from '../store';

export type ExposureConfig = {
  key: string;
  maxExposures: number;
  /** Exposures are counted anew in each run of the app. */
  sessionBased: boolean;
  attemptExposureOnMount: boolean;
  /** For callers that only want to disable the key. */
  skip?: boolean;
};

const exposuresOfThisRun = new Map<string, number>();

/** Whether a hint may still be shown, and how to be done with it for good. */
export function useExposureTracker({
  key,
  maxExposures,
  sessionBased,
  attemptExposureOnMount,
  skip = false,
}: ExposureConfig) {
  const store = useStore<RootState>();
  const [isDisabled, setIsDisabled] = useState(false);

  // Decided before this exposure is counted, and kept: a hint that may show once would never be seen.
  const [mayShow] = useState(() => {
    const exposure = selectExposure(store.getState(), key);
    const count = sessionBased ? (exposuresOfThisRun.get(key) ?? 0) : exposure.count;
    return !skip && !exposure.isDisabled && count < maxExposures;
  });

  useEffect(() => {
    if (!mayShow || !attemptExposureOnMount) return;
    exposuresOfThisRun.set(key, (exposuresOfThisRun.get(key) ?? 0) + 1);
    store.dispatch(countExposure(key));
  }, [mayShow, attemptExposureOnMount, key, store]);

  const disableExposureKey = () => {
    setIsDisabled(true);
    store.dispatch(disableExposure(key));
  };

  return { active: mayShow && !isDisabled, disableExposureKey };
}
