import { createContext, useContext } from 'react';
import type { ViewInstance } from 'react-native';
import type { TooltipShift } from '@/kit/core/tooltip/placeTooltip';

/** The room of the text; margins in base margins. */
export interface TooltipLook {
  maxWidth?: number;
  marginStep?: number;
  marginLeftStep?: number;
  marginRightStep?: number;
}

export interface TooltipRequest extends TooltipShift, TooltipLook {
  /** Element that the tooltip points at. */
  clickComponent: ViewInstance;
  content: string;
  /** A "primary" one stays until it is closed, a "highlight" hides by itself after a while. */
  type?: 'primary' | 'highlight';
  /** False lets the bubble end just past its anchor, for an anchor at the end of a line. */
  tryAlignCenter?: boolean;
  onShow?: () => void;
  onHide?: (isClosedByUser: boolean) => void;
}

interface TooltipContextValue {
  showTooltip: (request: TooltipRequest) => void;
  hideTooltip: () => void;
}

export const TooltipContext = createContext<TooltipContextValue>({
  showTooltip: () => undefined,
  hideTooltip: () => undefined,
});

/** The app shows one tooltip at a time. */
export const useTooltip = () => useContext(TooltipContext);
