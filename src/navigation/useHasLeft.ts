import { useRef } from 'react';
import { useWhenLeft } from './useWhenLeft';

/** Tells, once an answer has come, whether the screen that waited for it has been left. */
export function useHasLeft() {
  const hasLeft = useRef(false);
  useWhenLeft(() => {
    hasLeft.current = true;
  });
  return () => hasLeft.current;
}
