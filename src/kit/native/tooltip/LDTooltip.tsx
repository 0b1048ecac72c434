import { useEffect, useEffectEvent } from 'react';
import type { Frame } from '@/kit/core/hooks/measureOnScreen';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { TooltipShift } from '@/kit/core/tooltip/placeTooltip';
import { TooltipBubble } from '@/kit/core/tooltip/TooltipBubble';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { LDText } from '../LDText';
import { baseMargin } from '../theme/useMargin';
import type { TooltipLook } from './useTooltip';

export interface LDTooltipProps extends TooltipLook {
  anchor: Frame;
  type?: 'primary' | 'highlight';
  isCentred?: boolean;
  shift?: TooltipShift;
  onShow?: () => void;
  onClose: () => void;
  children: string;
}

export function LDTooltip({
  type = 'primary',
  maxWidth = 200,
  marginStep,
  marginLeftStep = marginStep,
  marginRightStep,
  onShow,
  children,
  ...props
}: LDTooltipProps) {
  const { common } = useTheme().palette;
  const { setMessage } = useAccessibility();
  const isPrimary = type === 'primary';
  useEffect(() => setMessage(children), [children, setMessage]);
  const tellShown = useEffectEvent(() => onShow?.());
  useEffect(() => tellShown(), []);
  return (
    <TooltipBubble
      {...props}
      fill={isPrimary ? common.crystal : common.larchYellow}
      ink={common.obsidian}
      hasPointer
      showCloseButton={isPrimary}
      cx={[
        { maxWidth },
        marginStep !== undefined && {
          paddingTop: marginStep * baseMargin,
          paddingBottom: marginStep * baseMargin,
        },
        marginLeftStep !== undefined && { paddingLeft: marginLeftStep * baseMargin },
        marginRightStep !== undefined && { paddingRight: marginRightStep * baseMargin },
      ]}
    >
      <LDText textType="tertiaryBody1" color={isPrimary ? 'primary' : 'alwaysDark'}>
        {children}
      </LDText>
    </TooltipBubble>
  );
}
