import type { Frame } from '../hooks/measureOnScreen';
import type { OverlayRoom } from '../Overlay';

export interface TooltipPlace {
  x: number;
  y: number;
  /** The bubble stands above its anchor. */
  isAbove: boolean;
  /** Distance of the pointer from the bubble's left edge. */
  pointerX: number;
}

export const POINTER_WIDTH = 20;
export const POINTER_HEIGHT = 8;

/** Distance of the bubble from the screen's sides, and of the pointer from the bubble's right end. */
const MARGIN = 12;

/** Corrections of a tooltip's place, for anchors whose surroundings ask for another one than usual. */
export interface TooltipShift {
  /** Puts a bubble that would cross the screen's left side at the right one. */
  tryAlignEnd?: boolean;
  /** Upper limit: no bubble stands higher. */
  safeAreaTop?: number;
  xOffset?: number;
  yOffset?: number;
  pointerXOffset?: number;
}

interface Options extends TooltipShift {
  anchor: Frame;
  bubble: { width: number; height: number };
  room: OverlayRoom;
  /** Side of the anchor on which the bubble stands if there is room for it. */
  side?: 'top' | 'bottom';
  /** False lets the bubble's right end lie just past the anchor. */
  isCentred: boolean;
}

/** Bubbles stand below anchors in the upper half of the screen, above others, and never over its sides. */
export function placeTooltip({
  anchor,
  bubble,
  room,
  side,
  isCentred,
  tryAlignEnd = false,
  safeAreaTop = 0,
  xOffset = 0,
  yOffset = 0,
  pointerXOffset = 0,
}: Options): TooltipPlace {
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
  const end = room.width - MARGIN - bubble.width;
  const isAtEnd = tryAlignEnd && wanted < MARGIN && wanted <= end;
  const x = (isAtEnd ? end : Math.max(MARGIN, Math.min(wanted, end))) + xOffset;
  const y = isAbove ? anchor.y - POINTER_HEIGHT - bubble.height : anchor.y + anchor.height + POINTER_HEIGHT;
  return {
    x,
    y: Math.max(room.topBar, safeAreaTop, y) + yOffset,
    isAbove,
    pointerX: Math.min(
      (isAtEnd ? x : middle.x - x + pointerXOffset) - POINTER_WIDTH / 2,
      bubble.width - MARGIN - POINTER_WIDTH,
    ),
  };
}
