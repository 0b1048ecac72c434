import { getInterval } from '@/kit/core/chart/getInterval';
import { parseItemPerformanceDataForGraph } from './parseItemPerformanceDataForGraph';

const noon = (day: number) => `2026-03-${String(day).padStart(2, '0')}T12:00:00Z`;

const series = (legendName: string, ...segments: [day: number, value: number | null][][]) => ({
  legendName,
  color: '#008562',
  totalCountInRange: null,
  segments: segments.map((points) => points.map(([day, value]) => ({ timestamp: noon(day), value }))),
});

const days = (count: number) => Array.from({ length: count }, (_, index): [number, number] => [index + 1, 2]);

const dayOf = (label: string) => new Date(label).getUTCDate();

it('draws a single day as a rise from nothing on the day before', () => {
  const chartData = [series('Views', [[5, 4]]), series('Saves'), series('Messages', [[5, 1]])];
  const { values, dates, keys } = parseItemPerformanceDataForGraph({ chartData });
  expect(values).toEqual([[0, 4], [], [1]]);
  expect(dates.map(dayOf)).toEqual([4, 5]);
  expect(keys).toEqual(['Views', 'Saves', 'Messages']);
});

it.each([
  [2, [1, 2]],
  [7, [1, 7]],
  [10, [1, 4, 7, 10]],
])('names the days of %d points', (count, expected) => {
  const { dates } = parseItemPerformanceDataForGraph({ chartData: [series('Views', days(count))] });
  expect(dates.map(dayOf)).toEqual(expected);
});

it('goes on after a gap, takes a missing count as none, and has no days without a point', () => {
  const joined = parseItemPerformanceDataForGraph({
    chartData: [series('Views', [[1, 3]], [[3, null]])],
  });
  expect(joined.values).toEqual([[3, 0]]);
  expect(parseItemPerformanceDataForGraph({ chartData: null }).dates).toEqual([]);
  expect(parseItemPerformanceDataForGraph({ chartData: [series('Views')] }).values).toEqual([[]]);
});

it.each([
  [0, 1],
  [5, 1],
  [6, 2],
  [34, 10],
  [100, 20],
  [1234, 500],
])('divides up to %d into steps of %d', (max, step) => expect(getInterval(max, 0)).toBe(step));
