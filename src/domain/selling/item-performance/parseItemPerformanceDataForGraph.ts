import { readInstant } from '@/config/format/readDate';
import type { PerformanceFragment } from '@/graphql/generated/selling';
import { getInterval } from '@/kit/core/chart/getInterval';
import { NUMBER_OF_DAYS_BEFORE_DATE_NORMALIZATION, normalizeRange, ONE_DAY_IN_MSECS } from './chartRange';

/** Performance of a listing, day by day. */
export type ItemPerformanceRecord = PerformanceFragment;

interface GraphData {
  /** Values, in one list for each line. */
  values: number[][];
  keys: string[];
  colors: string[];
  /** Dates by which the days are called, as texts in UTC. */
  dates: string[];
  yInterval: number;
}

export function parseItemPerformanceDataForGraph({
  chartData,
}: Pick<ItemPerformanceRecord, 'chartData'>): GraphData {
  const series = (chartData ?? []).map(({ legendName, color, segments }) => {
    const points = (segments ?? []).flat().flatMap((point) => {
      const date = readInstant(point?.timestamp);
      return date ? { time: date.getTime(), value: point.value ?? 0 } : [];
    });
    return { legendName, color, points };
  });
  const values = series.map(({ points }) => points.map(({ value }) => value));
  const times = series.flatMap(({ points }) => points.map(({ time }) => time));
  const first = values[0] ?? [];
  const data = {
    values,
    keys: series.map(({ legendName }) => legendName ?? ''),
    colors: series.map(({ color }) => color ?? ''),
    yInterval: getInterval(Math.max(0, ...first), Math.min(0, ...first)),
  };
  if (times.length === 0) return { ...data, dates: [] };

  const earliest = Math.min(...times);
  if (first.length !== 1) return { ...data, dates: nameDays(earliest, Math.max(...times), first.length) };
  // Single days are drawn as a rise from nothing on the day before.
  return {
    ...data,
    values: values.map((line, index) => (index < 2 && line.length > 0 ? [0, ...line] : line)),
    dates: [earliest - ONE_DAY_IN_MSECS, earliest].map((time) => new Date(time).toUTCString()),
  };
}

function nameDays(earliest: number, latest: number, count: number): string[] {
  const labels: string[] = [];
  if (earliest === latest) labels.push(new Date(earliest).toUTCString());
  else if (count > NUMBER_OF_DAYS_BEFORE_DATE_NORMALIZATION) normalizeRange(latest, earliest, labels);
  else labels.push(...[earliest, latest].map((time) => new Date(time).toUTCString()));
  return labels;
}
