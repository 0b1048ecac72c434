import { useEffect, useRef } from 'react';
import type { LDInputHandle } from './LDInput';

/** Milliseconds until a screen or sheet has opened: a keyboard that comes earlier makes it jump. */
const OPENING = 300;

/** For the field that people came for: gets the cursor once its screen or sheet stands. */
export function useFocusAfterOpening() {
  const input = useRef<LDInputHandle>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), OPENING);
    return () => clearTimeout(timer);
  }, []);
  return input;
}
