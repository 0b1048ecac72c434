import { useEffect, useRef } from 'react';

/** Tells when the focus has left an element with all that is in it, not while it moves about inside. */
export function useFocusLeave(onLeave: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    onFocus: () => clearTimeout(timer.current),
    onBlur: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(onLeave);
    },
  };
}
