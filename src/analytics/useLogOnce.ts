import { useEffect, useEffectEvent } from 'react';

/**
 * Logs once that something is shown. With a `subject`, such as the id of a record that arrives later: once for each,
 * and not before there is one.
 */
export function useLogOnce(log: () => void, subject: string | number | boolean | null | undefined = true) {
  const latest = useEffectEvent(log);
  useEffect(() => {
    if (subject) latest();
  }, [subject]);
}
