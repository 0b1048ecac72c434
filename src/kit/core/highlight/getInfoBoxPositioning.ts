import type { ReactNode } from 'react';
import type { Frame } from '../hooks/measureOnScreen';
import type { OverlayRoom } from '../Overlay';

export interface InfoBoxProps {
  content: ReactNode;
  position?: 'top' | 'bottom' | 'left' | 'right';
  alignment?: 'left' | 'center' | 'right';
  /** Distance from the highlighted element. */
  margin?: number;
}

export interface InfoBoxPlace {
  infoBoxProps: InfoBoxProps;
  measurement: Frame;
  room: Pick<OverlayRoom, 'width' | 'height'>;
}

interface Offsets {
  top?: number;
  left?: number;
  bottom?: number;
  right?: number;
}

const alignments = {
  left: { alignItems: 'flex-start', textAlign: 'left' },
  center: { alignItems: 'center', textAlign: 'center' },
  right: { alignItems: 'flex-end', textAlign: 'right' },
} as const;

/** Where the explanation of a highlighted element stands, measured from the edges of the screen. */
export function getInfoBoxPositioning({ infoBoxProps, measurement, room }: InfoBoxPlace) {
  const { position = 'top', alignment, margin = 0 } = infoBoxProps;
  const { x, y, width, height } = measurement;
  const across: Record<'left' | 'center' | 'right', Offsets> = {
    left: { left: x, right: 0 },
    center: { left: 0, right: 0 },
    right: { left: 0, right: room.width - (x + width) },
  };
  const span = across[alignment ?? 'left'];
  const places: Record<NonNullable<InfoBoxProps['position']>, Offsets> = {
    top: { ...span, bottom: room.height - y + margin },
    bottom: { ...span, top: y + height + margin },
    left: { top: y, left: 0, right: room.width - x + margin },
    right: { top: y, left: x + width + margin, right: 0 },
  };
  return { overlayPosition: places[position], alignment: alignments[alignment ?? 'center'] };
}
