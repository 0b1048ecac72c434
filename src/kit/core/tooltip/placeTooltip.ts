import type { Frame } from '../hooks/measureOnScreen';
import type { OverlayRoom } from '../Overlay';

export interface TooltipPlace {
  x: number;
  y: number;
  /** The bubble stands above its anchor. */
  isAbove: boolean;
  /** From the bubble's left edge. */
  pointerX: number;
}

export const POINTER_WIDTH = 20;
export const POINTER_HEIGHT = 8;

/** Between the bubble and the screen's sides, and between the pointer and the bubble's right end. */
const MARGIN = 12;

interface Options {
  anchor: Frame;
  bubble: { width: number; height: number };
  room: OverlayRoom;
  /** Where the bubble shall stand if there is room for it. */
  side?: 'top' | 'bottom';
  /** Otherwise the bubble's right end lies just past the anchor. */
  isCentred: boolean;
}

/** Below what stands in the upper half of the screen, above the rest; never over the screen's sides. */
export function placeTooltip({ anchor, bubble, room, side, isCentred }: Options): TooltipPlace {
  const middle = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const need = bubble.height + POINTER_HEIGHT;
  const free = {
    top: anchor.y - room.topBar,
    bottom: room.height - room.bottomBar - anchor.y - anchor.height,
  };
  const isAbove = side && free[side] >= need ? side === 'top' : middle.y >= room.height / 2;
  const wanted = isCentred
    ? middle.x - bubble.width / 2
    : anchor.x + anchor.width + MARGIN + POINTER_WIDTH - bubble.width;
  const x = Math.max(MARGIN, Math.min(wanted, room.width - MARGIN - bubble.width));
  const y = isAbove ? anchor.y - POINTER_HEIGHT - bubble.height : anchor.y + anchor.height + POINTER_HEIGHT;
  return {
    x,
    y: Math.max(room.topBar, y),
    isAbove,
    pointerX: Math.min(middle.x - x - POINTER_WIDTH / 2, bubble.width - MARGIN - POINTER_WIDTH),
  };
}
