import { DAY_MS } from '@/config/format/durations';
export const ONE_DAY_IN_MSECS = DAY_MS;

/** Days up to which the chart names only the first and the last one. */
export const NUMBER_OF_DAYS_BEFORE_DATE_NORMALIZATION = 7;

const LABELS = 4;

/** Date range with days at equal distances, from the start to the end. */
export function normalizeRange(endMs: number, startMs: number, labels: string[]) {
  for (let index = 0; index < LABELS; index++) {
    const time = startMs + ((endMs - startMs) * index) / (LABELS - 1);
    labels.push(new Date(time).toUTCString());
  }
}
