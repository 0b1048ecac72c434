import { useRef, useState } from 'react';
import { logError } from '@/platform/debugLog';

/**
 * For every button that sends: presses are ignored until the first has settled, or a double tap would
 * post, pay or report twice. `loading` is for the button.
 */
export function useSingleAction<A extends unknown[]>(action: (...args: A) => Promise<unknown> | unknown) {
  const running = useRef(false);
  const [loading, setLoading] = useState(false);

  const run = async (...args: A) => {
    // Double taps: the state comes with the next render, a second tap may come before it.
    if (running.current) return;
    running.current = true;
    setLoading(true);
    try {
      await action(...args);
    } catch (error) {
      logError(error, 'single action');
    }
    running.current = false;
    setLoading(false);
  };

  return { run, loading };
}
