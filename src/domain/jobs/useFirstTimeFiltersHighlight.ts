import { useEffect, useEffectEvent, useState } from 'react';
import { interrupt } from '@/frame/interrupt';
import { JOBS_FILTERS_HIGHLIGHT_KEY } from '@/state/storage/storageKeys';
import { useFTUEStorage } from '@/state/useFTUEStorage';

/** Whether the filters of jobs are to be pointed out now, which happens once. */
export function useFirstTimeFiltersHighlight() {
  const { shouldShowFTUE, onFTUEShown } = useFTUEStorage(JOBS_FILTERS_HIGHLIGHT_KEY);
  const [ready, setReady] = useState(false);

  // Remembered at once, but shown until it is closed.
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
