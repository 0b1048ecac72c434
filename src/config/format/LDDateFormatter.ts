import { format as formatByPattern, formatDistanceToNow, isValid } from 'date-fns';
import { readInstant } from './readDate';

type DateValue = Date | string | number | null | undefined;

export const MON_DATE_YEAR_FORMAT = 'MMM d, yyyy';

const read = (value: DateValue) => {
  const date = value instanceof Date ? value : readInstant(value);
  return date && isValid(date) ? date : undefined;
};

/** The empty text for a missing date. */
function format(value: DateValue, pattern: string): string {
  const date = read(value);
  return date ? formatByPattern(date, pattern) : '';
}

const formatter = (pattern: string) => (value: DateValue) => format(value, pattern);

function formatFromNow(value: DateValue): string {
  const date = read(value);
  // On a phone whose clock is late, what was just posted lies ahead.
  return date ? formatDistanceToNow(Math.min(date.getTime(), Date.now()), { addSuffix: true }) : '';
}

/** Dates as people read them, on the phone's clock. */
export const LDDateFormatter = {
  format,
  /** January 5, 2025 */
  formatToMonthDayAndYear: formatter('MMMM d, yyyy'),
  /** Jan 2025 */
  formatToMonthAndYear: formatter('MMM yyyy'),
  /** Jan 5 */
  formatToMonthAndDay: formatter('MMM d'),
  /** Jan 5th */
  formatToMonthAndDayOrdinal: formatter('MMM do'),
  /** Sun, Jan 5 */
  formatToDayOfWeekMonthAndDay: formatter('EEE, MMM d'),
  /** 1:30 PM, Jan 5 */
  formatToTimeMonthAndDay: formatter('h:mm a, MMM d'),
  /** 1:30 PM, Sun, Jan 5 */
  formatToTimeDayOfWeekMonthAndDay: formatter('h:mm a, EEE, MMM d'),
  /** 2 days ago: for what has happened already. */
  formatFromNow,
  formatEpochFromNow: formatFromNow,
  /** As opening hours name it: "Monday". */
  getCurrentWeekday: () => formatByPattern(new Date(), 'EEEE'),
};
