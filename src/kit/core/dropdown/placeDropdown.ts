import type { Frame } from '../hooks/measureOnScreen';

const GAP = 4;
const MARGIN = 8;
/** With less room than this below its anchor, a list opens upwards where there is more. */
const ENOUGH = 240;

/** Where a popup hangs from its anchor: within the screen, and no higher than the room on its side. */
export function placeDropdown(anchor: Frame, screen: { width: number; height: number }, width: number) {
  const end = anchor.y + anchor.height;
  const above = anchor.y - GAP - MARGIN;
  const below = screen.height - end - GAP - MARGIN;
  const isAbove = below < ENOUGH && above > below;
  return {
    left: Math.max(MARGIN, Math.min(anchor.x, screen.width - width - MARGIN)),
    maxHeight: isAbove ? above : below,
    ...(isAbove ? { bottom: screen.height - anchor.y + GAP } : { top: end + GAP }),
  };
}
