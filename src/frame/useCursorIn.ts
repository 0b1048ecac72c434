import { type RefObject, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { useOnFocus } from '@/navigation/useOnFocus';
import { afterPaint } from '@/platform/screen/afterPaint';
import { hasMouse } from '@/platform/screen/pointer';

/**
 * Puts the cursor into the field that a screen was opened for, where no keyboard covers the rest of the screen then.
 * `autoFocus` does nothing while the log-in still lies above.
 */
export function useCursorIn(field: RefObject<TextInputInstance | null>) {
  const isDone = useRef(false);
  useOnFocus(() => {
    if (!hasMouse || isDone.current) return;
    isDone.current = true;
    afterPaint(() => field.current?.focus());
  });
}
