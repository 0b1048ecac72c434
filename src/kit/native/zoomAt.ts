export interface Size {
  width: number;
  height: number;
}

/** How much larger a picture is drawn, and how far its middle lies from that of its box. */
export type Placement = {
  scale: number;
  x: number;
  y: number;
};

const LARGEST = 5;

/** Enlarges the picture while `point` of the box keeps showing the same spot. Its edges never come into the box. */
export function zoomAt(
  from: Placement,
  wanted: number,
  point: { x: number; y: number },
  box: Size,
): Placement {
  'worklet';
  const scale = Math.min(Math.max(wanted, 1), LARGEST);
  const place = (offset: number, position: number, length: number) => {
    const fromMiddle = position - length / 2;
    const free = ((scale - 1) * length) / 2;
    const next = fromMiddle - ((fromMiddle - offset) * scale) / from.scale;
    return Math.min(Math.max(next, -free), free);
  };
  return { scale, x: place(from.x, point.x, box.width), y: place(from.y, point.y, box.height) };
}
