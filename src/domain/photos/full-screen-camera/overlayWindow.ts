import type { Frame } from '@/platform/photos/photoFiles';

type Size = Pick<Frame, 'width' | 'height'>;

export interface OverlayWindow extends Size {
  /** Overlay window: the upper left corner of the square, and its side. */
  x: number;
  y: number;
  size: number;
}

const MARGIN = 16;

/** Screen height below which each point counts for the picture. */
export const LOW_SCREEN = 700;

interface Bars {
  header: number;
  footer: number;
  /** Height of the footer's upper part, the row of buttons. */
  buttons: number;
}

/**
 * Overlay window: the largest square between header and footer, in the middle. On a low screen it would be too small:
 * there it reaches below the buttons.
 */
export function placeWindow({ width, height }: Size, { header, footer, buttons }: Bars): OverlayWindow {
  const free = height - header - footer + (height < LOW_SCREEN ? buttons : 0);
  const size = Math.max(0, Math.min(width, free) - 2 * MARGIN);
  return { x: (width - size) / 2, y: header + (free - size) / 2, size, width, height };
}

export function middleSquare({ width, height }: Size): Frame {
  const side = Math.min(width, height);
  return { x: (width - side) / 2, y: (height - side) / 2, width: side, height: side };
}

/** Square of a photo that the window shows, kept within the photo, which fills the whole view. */
export function squareInWindow(photo: Size, { x, y, size, width, height }: OverlayWindow): Frame {
  if (!size) return middleSquare(photo);
  const scale = Math.max(width / photo.width, height / photo.height);
  const side = Math.min(size / scale, photo.width, photo.height);
  const place = (start: number, view: number, whole: number) =>
    Math.min(Math.max((start - (view - whole * scale) / 2) / scale, 0), whole - side);
  return {
    x: place(x, width, photo.width),
    y: place(y, height, photo.height),
    width: side,
    height: side,
  };
}
