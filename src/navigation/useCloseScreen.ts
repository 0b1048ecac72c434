import { useRef } from 'react';
import { LDNavigation } from './LDNavigation';
import { useOpenOnTop } from './useOpenOnTop';

type CloseOptions = {
  /** Closes the whole stack that the screen belongs to, such as a sign-in or payment. */
  wholeFlow?: boolean;
  /** Number of flows to close, if others below have come to their end as well. */
  count?: number;
};

/**
 * Closes the calling screen or sheet when its request, timer or animation is done: once, as soon as the router is free
 * and the screen on top. A plain `goBack()` that comes late closes what was opened since; a form that stayed open would
 * be sent again.
 */
export function useCloseScreen({ wholeFlow = false, count = 1 }: CloseOptions = {}) {
  const whenOnTop = useOpenOnTop();
  const isClosed = useRef(false);

  return (onClosed?: () => void) =>
    whenOnTop(() => {
      if (isClosed.current) return;
      isClosed.current = true;
      if (wholeFlow) LDNavigation.popRootNavigator(onClosed, count);
      else LDNavigation.goBack(onClosed);
    });
}
