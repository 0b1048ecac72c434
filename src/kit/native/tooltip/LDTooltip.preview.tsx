import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { LDTooltipProvider } from './LDTooltipProvider';
import { type TooltipRequest, useTooltip } from './useTooltip';

function Anchor({ content, ...options }: Omit<TooltipRequest, 'clickComponent'>) {
  const { showTooltip } = useTooltip();
  const anchor = useRef<ViewInstance>(null);
  const open = () => anchor.current && showTooltip({ ...options, content, clickComponent: anchor.current });
  return (
    <Box ref={anchor} cx={{ alignSelf: 'flex-end' }}>
      <Button onClick={open}>{content}</Button>
    </Box>
  );
}

export const preview = {
  title: 'LDTooltip',
  Component: () => (
    <SafeAreaProvider>
      <LDTooltipProvider>
        <Box cx={{ height: 700, justifyContent: 'space-between' }}>
          <Anchor content="Buyers see this price" />
          <Anchor content="Past the end of its anchor" tryAlignCenter={false} />
          <Anchor content="New: ask for the size you need" type="highlight" />
        </Box>
      </LDTooltipProvider>
    </SafeAreaProvider>
  ),
};
