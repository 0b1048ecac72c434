import { useEffect, useRef } from 'react';

/**
 * For reloads, of which one runs at a time. Whoever asks meanwhile gets one more run afterwards: the answer on its
 * way may be older than the change that made them ask.
 */
export function useQueuedRun(run: () => Promise<void>) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const current = useRef<Promise<void>>(undefined);
  const next = useRef<Promise<void>>(undefined);

  function start(): Promise<void> {
    next.current = undefined;
    current.current = latest.current().finally(() => {
      if (!next.current) current.current = undefined;
    });
    return current.current;
  }

  return (): Promise<void> => {
    if (!current.current) return start();
    next.current ??= current.current.then(start, start);
    return next.current;
  };
}
