import { type ReactElement, type ReactNode, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { useWindowFrame } from '../hooks/useWindowFrame';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { useTheme } from '../theme/useTheme';
import { TooltipBubble } from './TooltipBubble';

export interface TooltipProps {
  /** The element that the bubble belongs to. */
  children: ReactElement;
  title: ReactNode;
  open: boolean;
  /** A press anywhere, the close button and the back key ask for it. */
  onClose: () => void;
  placement?: 'top-start' | 'top-end' | 'top' | 'bottom' | 'bottom-end' | 'bottom-start' | 'right' | 'left';
  /** "alert" is dark and points at its element, "help" is light, "info" is light and flat. */
  variant?: 'alert' | 'help' | 'info';
  showCloseButton?: boolean;
  cx?: Cx;
  testId?: string;
}

/** Explains its child while `open`. Screen readers don't find the text: who opens it says it. */
export function Tooltip({
  children,
  title,
  open,
  placement = 'top',
  variant = 'help',
  cx,
  testId,
  ...bubble
}: TooltipProps) {
  const { common } = useTheme().palette;
  const [anchor, setAnchor] = useState<ViewInstance | null>(null);
  const frame = useWindowFrame(anchor, open);
  const isAlert = variant === 'alert';
  const ink = isAlert ? common.white : common.obsidian;
  return (
    <>
      <Box ref={setAnchor} collapsable={false}>
        {children}
      </Box>
      {frame && (
        <TooltipBubble
          {...bubble}
          anchor={frame}
          side={placement.startsWith('bottom') ? 'bottom' : 'top'}
          fill={isAlert ? common.black : common.crystal}
          ink={ink}
          hasPointer={isAlert}
          cx={[variant === 'info' && { paddingVertical: 4 }, cx]}
          testId={testId && `${testId}Title`}
        >
          <Box aria-hidden>
            {typeof title === 'string' ? (
              <Text variant="tertiaryBody1" cx={{ color: ink }}>
                {title}
              </Text>
            ) : (
              title
            )}
          </Box>
        </TooltipBubble>
      )}
    </>
  );
}
