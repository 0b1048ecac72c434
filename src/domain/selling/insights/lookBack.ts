import { readDay } from '@/config/format/readDay';

/** Days that sellers look back on, today included. */
export const NUMBER_OF_LOOK_BACK_DAYS = 30;

/** Counts by day, as "2026-03-07". */
export type DayCounts = Record<string, number>;

const twoDigits = (value: number) => String(value).padStart(2, '0');

const nameDay = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

function nameDayBefore(days: number) {
  const date = new Date();
  date.setDate(date.getDate() - days);
  return nameDay(date);
}

/** Date range as texts that stay the same all day long: answers are kept under them. */
export const getFormattedDataDateRange = (days: number) => ({
  startDate: nameDayBefore(days - 1),
  endDate: nameDayBefore(0),
});

/** Empty counts for each of the days, in order. */
export const initEmptyDataByDateForRange = (days: number): DayCounts =>
  Object.fromEntries(Array.from({ length: days }, (_, index) => [nameDayBefore(days - 1 - index), 0]));

/** Day's name in a metric's chart; empty for what is no day. */
export function transformDateForCharts(day: string | null | undefined): string {
  const date = readDay(day);
  return date ? nameDay(date) : '';
}
