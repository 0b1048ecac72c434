import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { useCursorTarget } from '../hooks/useCursorTarget';
import type { SheetKeyboard } from './SheetParts';

export interface SheetFocusProps {
  isOpen: boolean;
  /** Also true while the sheet rests below a page that stays in use. */
  isInSight: boolean;
  keyboard: RefObject<SheetKeyboard | null>;
  label?: string;
  testId?: string;
  children: ReactNode;
}

/** Covers the screen while the sheet is open, leads screen readers into it, and tells them that only it counts. */
export function SheetFocus({ isOpen, keyboard, label, testId, children }: SheetFocusProps) {
  const target = useCursorTarget(isOpen);
  return (
    <Box
      accessibilityViewIsModal={isOpen}
      pointerEvents={isOpen ? 'auto' : 'box-none'}
      onFocus={({ nativeEvent }) => keyboard.current?.enterField(nativeEvent.target)}
      onBlur={({ nativeEvent }) => keyboard.current?.leaveField(nativeEvent.target)}
      cx={StyleSheet.absoluteFill}
      testId={testId}
    >
      {/* The sheet's name needs an element of its own: phones pass over the name of a container. */}
      <Box ref={target} accessible={Boolean(label)} aria-label={label} collapsable={false} cx={SPOT} />
      {children}
    </Box>
  );
}

const SPOT = { position: 'absolute', width: 1, height: 1 } as const;
