import { useEffectEvent, useRef } from 'react';
import { useOnFocus } from './useOnFocus';

interface FocusCallback {
  callback: () => void;
  enabled?: boolean;
  delayInMilliSecond?: number;
}

/** Runs the callback once somebody has looked at the screen for a while; whoever comes back begins anew. */
export function useCallbackOnScreenFocus({
  callback,
  enabled = true,
  delayInMilliSecond = 1000,
}: FocusCallback) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const run = useEffectEvent(callback);
  useOnFocus(
    () => {
      if (enabled) timer.current = setTimeout(() => run(), delayInMilliSecond);
    },
    () => clearTimeout(timer.current),
    enabled,
  );
}
