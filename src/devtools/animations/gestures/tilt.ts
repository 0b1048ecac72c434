const FREE = 30;
const LIMIT = 75;

const within = (value: number, limit: number): number => {
  'worklet';
  return Math.max(-limit, Math.min(value, limit));
};

/** Degrees after a finger has moved by some points: beyond the free range the scene resists more and more. */
export function tilt(degrees: number, change: number): number {
  'worklet';
  const excess = Math.abs(degrees) - FREE;
  const isPulledOut = excess > 0 && Math.sign(degrees) === Math.sign(change);
  const resistance = isPulledOut ? Math.max(1, (excess / 3) ** 1.1) : 1;
  return within(degrees + change / resistance, LIMIT);
}

/** Where the scene comes to rest once it is let go. */
export const settle = (degrees: number): number => {
  'worklet';
  return within(degrees, FREE);
};
