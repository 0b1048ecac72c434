import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../Box';

export interface SheetFocusProps {
  isOpen: boolean;
  label?: string;
  testId?: string;
  children: ReactNode;
}

/** Covers the screen while the sheet is open, and tells screen readers that only the sheet counts. */
export const SheetFocus = ({ isOpen, label, testId, children }: SheetFocusProps) => (
  <Box
    accessibilityViewIsModal={isOpen}
    accessibilityLabel={label}
    pointerEvents={isOpen ? 'auto' : 'box-none'}
    cx={StyleSheet.absoluteFill}
    testId={testId}
  >
    {children}
  </Box>
);
