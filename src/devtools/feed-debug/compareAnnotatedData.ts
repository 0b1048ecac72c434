import { NOT_APPLICABLE } from '@/domain/feed/debug/distributions';
import type { AnnotatedData } from '@/state/slices/feedDebug';

/** Sort order of a distribution: by bucket, or the fullest one first. */
export type DebugDataSortType = 'Key' | 'Value';

/** "$20 < $30" gives 2030: price bands come in their order. Undefined for what is no number. */
function readNumber(title: string): number | undefined {
  const digits = title.replace(/[^\d.-]/g, '');
  return /^-?\d*\.?\d*$/.test(digits) ? Number.parseFloat(digits) || 0 : undefined;
}

function compareTitles(a: string, b: string): number {
  if (a === b) return 0;
  if (a === NOT_APPLICABLE) return 1;
  if (b === NOT_APPLICABLE) return -1;
  const [first, second] = [readNumber(a), readNumber(b)];
  const difference = first === undefined || second === undefined ? 0 : first - second;
  return difference || a.localeCompare(b);
}

export const createCompareAnnotatedDataFunc =
  (sortType: DebugDataSortType) =>
  (a: AnnotatedData, b: AnnotatedData): number =>
    (sortType === 'Value' && b.value - a.value) ||
    (a.rank !== undefined && b.rank !== undefined && a.rank - b.rank) ||
    compareTitles(a.title, b.title) ||
    (a.suffix ?? '').localeCompare(b.suffix ?? '');
