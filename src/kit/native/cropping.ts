import type { Placement, Size } from './zoomAt';

const LARGEST = 2;

/** The picture as large as it must be to cover the window. */
export function coverWindow({ width, height }: Size, window: Size): Size {
  'worklet';
  const scale = Math.max(window.width / width, window.height / height);
  return { width: width * scale, height: height * scale };
}

/** The wanted placement, or the nearest one in which the picture still covers the window. */
export function keepCovered(wanted: Placement, covering: Size, window: Size): Placement {
  'worklet';
  const scale = Math.min(Math.max(wanted.scale, 1), LARGEST);
  const clamp = (offset: number, length: number, shown: number) => {
    const free = (length * scale - shown) / 2;
    return Math.min(Math.max(offset, -free), free);
  };
  return {
    scale,
    x: clamp(wanted.x, covering.width, window.width),
    y: clamp(wanted.y, covering.height, window.height),
  };
}

/** What the window shows, in pixels of the picture. */
export function cropOf({ scale, x, y }: Placement, picture: Size, window: Size) {
  const covering = coverWindow(picture, window);
  const pixels = picture.width / (covering.width * scale);
  const start = (covered: number, shown: number, offset: number) =>
    Math.max(0, ((covered * scale - shown) / 2 - offset) * pixels);
  return {
    x: start(covering.width, window.width, x),
    y: start(covering.height, window.height, y),
    width: Math.min(window.width * pixels, picture.width),
    height: Math.min(window.height * pixels, picture.height),
  };
}
