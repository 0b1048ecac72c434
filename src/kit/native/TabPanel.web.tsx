import { useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import type { TabPanelProps } from './TabPanel';

/** The keyboard must not reach a page out of sight: the browser would scroll it in, over the one that is shown. */
export function TabPanel({ isShown, ...props }: TabPanelProps) {
  const panel = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    if (panel.current instanceof HTMLElement) panel.current.inert = !isShown;
  }, [isShown]);
  return <Box ref={panel} role="tabpanel" aria-hidden={!isShown} {...props} />;
}
