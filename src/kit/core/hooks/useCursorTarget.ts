import { type RefObject, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useAccessibility } from '../useAccessibility';

/** Screen readers first speak of the press that opened something, and pass over what comes meanwhile. */
const DELAY_MS = 300;

/** Where the screen reader goes on once something has opened. */
export function useCursorTarget(isOpen: boolean): RefObject<ViewInstance | null> {
  const target = useRef<ViewInstance>(null);
  const { setCursorFocus } = useAccessibility();
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => setCursorFocus(target), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen, setCursorFocus]);
  return target;
}
