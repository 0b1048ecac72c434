import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Box } from '@/kit/core/Box';
import { useCursorTarget } from '@/kit/core/hooks/useCursorTarget';

/** Leads screen readers to the screen that has come into view: they would stay where the last one was. */
export const ScreenFocus = ({ children }: { children: ReactElement }) => (
  <Box ref={useCursorTarget(useIsFocused())} collapsable={false} pointerEvents="box-none" cx={{ flex: 1 }}>
    {children}
  </Box>
);
