import type { Placement, Size } from './zoomAt';

const LARGEST = 2;

/** The picture as large as it must be to cover a square of this side. */
export function coverSquare({ width, height }: Size, side: number): Size {
  'worklet';
  const scale = Math.max(side / width, side / height);
  return { width: width * scale, height: height * scale };
}

/** The wanted placement, or the nearest one in which the picture still covers the square. */
export function keepCovered(wanted: Placement, covering: Size, side: number): Placement {
  'worklet';
  const scale = Math.min(Math.max(wanted.scale, 1), LARGEST);
  const clamp = (offset: number, length: number) => {
    const free = (length * scale - side) / 2;
    return Math.min(Math.max(offset, -free), free);
  };
  return { scale, x: clamp(wanted.x, covering.width), y: clamp(wanted.y, covering.height) };
}

/** What the square shows, in pixels of the picture. */
export function cropOf({ scale, x, y }: Placement, picture: Size, side: number) {
  const covering = coverSquare(picture, side);
  const pixels = picture.width / (covering.width * scale);
  const length = Math.min(side * pixels, picture.width, picture.height);
  const start = (covered: number, offset: number) =>
    Math.max(0, ((covered * scale - side) / 2 - offset) * pixels);
  return {
    x: start(covering.width, x),
    y: start(covering.height, y),
    width: length,
    height: length,
  };
}
