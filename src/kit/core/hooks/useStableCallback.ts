import { useLayoutEffect, useRef, useState } from 'react';

/**
 * A function that never changes and always runs the newest `callback`. For what is handed to the rows of a list:
 * a new function would draw every one of them again. Not to be called while rendering.
 */
export function useStableCallback<A extends unknown[], R>(callback: (...args: A) => R) {
  const newest = useRef(callback);
  useLayoutEffect(() => {
    newest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...args: A) =>
        newest.current(...args),
  );
  return stable;
}
