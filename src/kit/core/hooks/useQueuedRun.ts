import { useEffect, useRef } from 'react';

/**
 * For reloads, of which one runs at a time. Whoever asks meanwhile gets one more run afterwards: the answer on its
 * way may be older than the change that made them ask. What is asked for another `subject` doesn't wait for that.
 */
export function useQueuedRun(run: () => Promise<void>, subject?: string) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const current = useRef<Promise<void>>(undefined);
  const next = useRef<Promise<void>>(undefined);
  const lastSubject = useRef(subject);

  function start(): Promise<void> {
    next.current = undefined;
    const started = latest.current().finally(() => {
      if (current.current === started && !next.current) current.current = undefined;
    });
    current.current = started;
    return started;
  }

  return (): Promise<void> => {
    if (lastSubject.current !== subject) {
      lastSubject.current = subject;
      current.current = undefined;
      next.current = undefined;
    }
    if (!current.current) return start();
    next.current ??= current.current.then(start, start);
    return next.current;
  };
}
