import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';

/** "Member since Mar 2019" of a day written as digits; nothing where it is unknown. */
export function memberSince(joined: string | null | undefined): string | undefined {
  const day = readDay(joined);
  return day && `Member since ${LDDateFormatter.formatToMonthAndYear(day)}`;
}
