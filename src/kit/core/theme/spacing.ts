const UNIT = 8;

type Length = number | 'auto';

/** Top, right, bottom, left: the value of a `margin` or `padding` in a style entry. */
export type Sides = readonly [Length, Length, Length, Length];

const toPixels = <T extends Length>(value: T) => (value === 'auto' ? value : Number(value) * UNIT) as T;

export function spacing(units: number): number;
export function spacing(units: 'auto'): 'auto';
export function spacing(vertical: Length, horizontal: Length): Sides;
export function spacing(top: Length, horizontal: Length, bottom: Length): Sides;
export function spacing(top: Length, right: Length, bottom: Length, left: Length): Sides;
export function spacing(top: Length, right?: Length, bottom: Length = top, left = right): Length | Sides {
  if (right === undefined || left === undefined) return toPixels(top);
  return [toPixels(top), toPixels(right), toPixels(bottom), toPixels(left)];
}
