import { useEffect, useRef } from 'react';

/**
 * For look-ups while someone types: only the newest call answers, and none after its screen is gone.
 * An overtaken call resolves to nothing, also when it failed. `cancel` is for a text edited meanwhile.
 */
export function useLatestCall<A extends unknown[], R>(call: (...args: A) => Promise<R>) {
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current = -1;
    },
    [],
  );

  const cancel = () => {
    if (newest.current >= 0) newest.current += 1;
  };

  const run = async (...args: A): Promise<R | undefined> => {
    cancel();
    const own = newest.current;
    try {
      const answer = await call(...args);
      return own === newest.current ? answer : undefined;
    } catch (error) {
      if (own === newest.current) throw error;
      return undefined;
    }
  };

  return { run, cancel };
}
