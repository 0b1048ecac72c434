import { useEffect, useEffectEvent, useState } from 'react';
import { interrupt } from '@/frame/interrupt';
import { JOBS_FILTERS_HIGHLIGHT_KEY } from '@/state/storage/storageKeys';
import { useFTUEStorage } from '@/state/useFTUEStorage';

/** Filters of jobs are pointed out once: whether that is now. */
export function useFirstTimeFiltersHighlight() {
  const { shouldShowFTUE, onFTUEShown } = useFTUEStorage(JOBS_FILTERS_HIGHLIGHT_KEY);
  const [ready, setReady] = useState(false);

  // The highlight is remembered at once, but shown until it is closed.
  const start = useEffectEvent(() => {
    setReady(true);
    onFTUEShown();
    return true;
  });
  useEffect(() => {
    if (shouldShowFTUE) interrupt(() => start());
  }, [shouldShowFTUE]);

  return { ready };
}
