/**
 * A day without a time, on the phone's calendar, as "2025-01-05" or "20250105"; whatever follows is left out.
 * `new Date` would take it as midnight in London, which in America is the day before.
 */
export function readDay(text: string | null | undefined): Date | undefined {
  const [, year, month, day] = /^(\d{4})\D?(\d\d)\D?(\d\d)/.exec(text ?? '') ?? [];
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return date.getDate() === Number(day) ? date : undefined;
}
