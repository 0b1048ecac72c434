import { useEffect, useEffectEvent, useState } from 'react';
import { LDLoadingState, useLoadingState } from '@/kit/native/status/useLoadingState';

/**
 * The app-wide spinner covers every screen, also one that asks something on behalf of the request under it. It is
 * taken away while the question stands, and `resume` brings it back once the request goes on.
 */
export function useSpinnerHandOff() {
  const { loadingState, displayMessage, startLoading, stopLoading } = useLoadingState();
  const [interrupted] = useState(loadingState === LDLoadingState.Loading ? { displayMessage } : undefined);

  const stop = useEffectEvent(stopLoading);
  useEffect(() => {
    if (interrupted) stop();
  }, [interrupted]);

  return { resume: () => interrupted && startLoading(interrupted.displayMessage) };
}
