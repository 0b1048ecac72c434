import { startOfDay, startOfMonth, startOfWeek, subMonths } from 'date-fns';

type Span = (now: number) => readonly [from: Date | number, to: Date | number];

/** When a listing was posted, by the names that the app asks with. */
const spans: Readonly<Record<string, Span>> = {
  today: (now) => [startOfDay(now), Number.POSITIVE_INFINITY],
  this_week: (now) => [startOfWeek(now), Number.POSITIVE_INFINITY],
  this_month: (now) => [startOfMonth(now), Number.POSITIVE_INFINITY],
  prev_month: (now) => [startOfMonth(subMonths(now, 1)), startOfMonth(now)],
  prev_three_months: (now) => [startOfMonth(subMonths(now, 3)), startOfMonth(now)],
  older: (now) => [0, startOfMonth(subMonths(now, 3))],
};

/** Anything else than one of the names means all of them. */
export function isPostedWithin(name: string, posted: number, now: number): boolean {
  const [from, to] = spans[name]?.(now) ?? [0, Number.POSITIVE_INFINITY];
  return posted >= Number(from) && posted < Number(to);
}
