import { readDay } from '@/config/format/readDay';

/** Sellers read how the last so many days went, today included. */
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

/** The same texts all day long: answers are kept under them. */
export const getFormattedDataDateRange = (days: number) => ({
  startDate: nameDayBefore(days - 1),
  endDate: nameDayBefore(0),
});

/** The days in order, each with nothing yet. */
export const initEmptyDataByDateForRange = (days: number): DayCounts =>
  Object.fromEntries(Array.from({ length: days }, (_, index) => [nameDayBefore(days - 1 - index), 0]));

/** The name of a metric's day; empty for what is none. */
export function transformDateForCharts(day: string | null | undefined): string {
  const date = readDay(day);
  return date ? nameDay(date) : '';
}
