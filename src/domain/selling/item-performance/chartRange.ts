export const ONE_DAY_IN_MSECS = 86_400_000;

/** Up to so many points the chart names only the first and the last day. */
export const NUMBER_OF_DAYS_BEFORE_DATE_NORMALIZATION = 7;

const SEGMENTS = 5;
const LABELS = 4;
const ROUND_STEPS = [1, 2, 5, 10];

/** The least round number (1, 2, 5, 10, 20 …) that leads in five steps from zero past all values. */
export function getInterval(max: number, min: number): number {
  const least = Math.max(1, (max - Math.min(0, min)) / SEGMENTS);
  const magnitude = 10 ** Math.floor(Math.log10(least));
  return magnitude * (ROUND_STEPS.find((step) => step * magnitude >= least) ?? 10);
}

/** Adds days at equal distances, from the start to the end. */
export function normalizeRange(endMs: number, startMs: number, labels: string[]) {
  for (let index = 0; index < LABELS; index++) {
    const time = startMs + ((endMs - startMs) * index) / (LABELS - 1);
    labels.push(new Date(time).toUTCString());
  }
}
