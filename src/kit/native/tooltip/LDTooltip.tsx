import { useEffect } from 'react';
import type { Frame } from '@/kit/core/hooks/measureOnScreen';
import { useTheme } from '@/kit/core/theme/useTheme';
import { TooltipBubble } from '@/kit/core/tooltip/TooltipBubble';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { LDText } from '../LDText';

export interface LDTooltipProps {
  anchor: Frame;
  type?: 'primary' | 'highlight';
  isCentred?: boolean;
  onClose: () => void;
  children: string;
}

export function LDTooltip({ type = 'primary', children, ...props }: LDTooltipProps) {
  const { common } = useTheme().palette;
  const { setMessage } = useAccessibility();
  const isPrimary = type === 'primary';
  useEffect(() => setMessage(children), [children, setMessage]);
  return (
    <TooltipBubble
      {...props}
      fill={isPrimary ? common.crystal : common.larchYellow}
      ink={common.obsidian}
      hasPointer
      showCloseButton={isPrimary}
    >
      <LDText textType="tertiaryBody1" color={isPrimary ? 'primary' : 'alwaysDark'}>
        {children}
      </LDText>
    </TooltipBubble>
  );
}
