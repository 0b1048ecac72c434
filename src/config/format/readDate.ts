import { TZDate } from '@date-fns/tz';
import { readDay } from './readDay';

/** Epoch numbers come in seconds and in milliseconds; below this one, milliseconds would lie before 1974. */
const FIRST_MILLISECONDS = 100_000_000_000;

const epochPattern = /^\d{9,}(\.\d+)?$/;
const timePattern = /^(\d{4})-(\d\d)-(\d\d)[T ](\d\d):(\d\d)(?::(\d\d))?(?:[.,]\d+)?\s*(Z|[+-]\d\d:?\d\d)?$/i;

/**
 * A moment. A text with "Z" or an offset says itself which; one without is the time on a wall clock in
 * `timeZone`, by default where the phone is.
 */
export function readInstant(value: string | number | null | undefined, timeZone?: string): Date | undefined {
  const text = String(value ?? '').trim();
  if (typeof value === 'number' || epochPattern.test(text)) {
    const epoch = Number(text);
    return new Date(epoch < FIRST_MILLISECONDS ? epoch * 1000 : epoch);
  }
  const [, year, month, day, hour, minute, second = 0, offset] = timePattern.exec(text) ?? [];
  if (!year) return readDay(text);

  const wallTime = [year, Number(month) - 1, day, hour, minute, second].map(Number);
  const [y = 0, mo = 0, d = 0, h = 0, mi = 0, s = 0] = wallTime;
  if (offset) return new Date(Date.UTC(y, mo, d, h, mi, s) - offsetInMilliseconds(offset));
  if (timeZone) return new Date(new TZDate(y, mo, d, h, mi, s, timeZone).getTime());
  return new Date(y, mo, d, h, mi, s);
}

/** The offset of a time zone, written as "Z", "+02:00" or "-0800". */
function offsetInMilliseconds(offset: string) {
  const [, sign, hours, minutes] = /^([+-])(\d\d):?(\d\d)$/.exec(offset) ?? [];
  const size = (Number(hours ?? 0) * 60 + Number(minutes ?? 0)) * 60_000;
  return sign === '-' ? -size : size;
}
