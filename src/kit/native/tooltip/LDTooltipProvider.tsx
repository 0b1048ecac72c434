import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type Frame, measureOnScreen } from '@/kit/core/hooks/measureOnScreen';
import { LDTooltip } from './LDTooltip';
import { TooltipContext, type TooltipRequest } from './useTooltip';

const TOOLTIP_DURATION = 5000;

interface ShownTooltip {
  request: TooltipRequest;
  anchor: Frame;
}

export function LDTooltipProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<ShownTooltip>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const hide = (request?: TooltipRequest, isClosedByUser = false) => {
    clearTimeout(timer.current);
    setShown(undefined);
    request?.onHide?.(isClosedByUser);
  };

  const showTooltip = (request: TooltipRequest) => {
    // The timer of an earlier tooltip would close this one.
    clearTimeout(timer.current);
    measureOnScreen(request.clickComponent, (anchor) => {
      if (anchor.width === 0 && anchor.height === 0) return;
      setShown({ request, anchor });
      if (request.type === 'highlight') timer.current = setTimeout(() => hide(request), TOOLTIP_DURATION);
    });
  };

  return (
    <TooltipContext value={{ showTooltip, hideTooltip: () => hide(shown?.request) }}>
      {children}
      {shown && (
        <LDTooltip
          {...shown.request}
          anchor={shown.anchor}
          isCentred={shown.request.tryAlignCenter}
          shift={shown.request}
          onClose={() => hide(shown.request, true)}
        >
          {shown.request.content}
        </LDTooltip>
      )}
    </TooltipContext>
  );
}
