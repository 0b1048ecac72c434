/** Number of parts into which a chart's grid divides its height. */
export const SEGMENTS = 5;

const ROUND_STEPS = [1, 2, 5, 10];

/** The least round number (1, 2, 5, 10, 20 …) that leads in five steps from zero past all values. */
export function getInterval(max: number, min = 0): number {
  const least = Math.max(1, (max - Math.min(0, min)) / SEGMENTS);
  const magnitude = 10 ** Math.floor(Math.log10(least));
  return magnitude * (ROUND_STEPS.find((step) => step * magnitude >= least) ?? 10);
}
