import type { Frame } from '../hooks/measureOnScreen';
import type { OverlayRoom } from '../Overlay';

const GAP = 4;
const MARGIN = 8;
/** With less room than this below its anchor, a list opens upwards where there is more. */
const ENOUGH = 240;

/** Where a popup hangs from its anchor: between the phone's bars, and no higher than the room on its side. */
export function placeDropdown(anchor: Frame, room: OverlayRoom, width: number) {
  const end = anchor.y + anchor.height;
  const above = anchor.y - room.topBar - GAP - MARGIN;
  const below = room.height - room.bottomBar - end - GAP - MARGIN;
  const isAbove = below < ENOUGH && above > below;
  return {
    left: Math.max(MARGIN, Math.min(anchor.x, room.width - width - MARGIN)),
    maxHeight: isAbove ? above : below,
    ...(isAbove ? { bottom: room.height - anchor.y + GAP } : { top: end + GAP }),
  };
}
