import type { StartMark } from '@/platform/device/performance';

interface Mark {
  name: string;
  startTime: number;
  detail?: unknown;
}

export interface MarkRow {
  order: number;
  /** Seconds since the first one. */
  duration: number;
  label: string;
}

const updateCountOf = (detail: unknown) =>
  typeof detail === 'object' && detail !== null && 'updateCount' in detail ? Number(detail.updateCount) : 0;

/** What the phone and the app have marked, in the order of time. */
export function createMarkRows(native: readonly StartMark[], own: readonly Mark[]): MarkRow[] {
  const marks = [...native, ...own].sort((a, b) => a.startTime - b.startTime);
  const start = Math.round(marks[0]?.startTime ?? 0);
  return marks.map((mark: Mark, index) => {
    const updateCount = updateCountOf(mark.detail);
    return {
      order: index + 1,
      duration: index === 0 ? 0 : (mark.startTime - start) / 1000,
      label: updateCount > 1 ? `${mark.name} (${updateCount})` : mark.name,
    };
  });
}
