import { useEffect, useRef } from 'react';
import type { LDInputHandle } from '@/kit/native/LDInput';

/** By then the sheet has risen, and the keyboard doesn't push it about. */
const FOCUS_AFTER = 300;

/** For a field in a sheet, so that people can type at once. */
export function useDelayedFocus() {
  const entry = useRef<LDInputHandle>(null);
  useEffect(() => {
    const timer = setTimeout(() => entry.current?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return entry;
}
