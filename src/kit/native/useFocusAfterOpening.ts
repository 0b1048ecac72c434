import { useEffect, useRef } from 'react';
import type { LDInputHandle } from './LDInput';

/** A keyboard that opens while the screen or sheet still moves makes it jump. */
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
