import { differenceInCalendarDays, isSameYear } from 'date-fns';

/** How exactly a message's date is told, by how long ago it was. */
export function getMessageDateFormat(date: Date, now = new Date()): string {
  const days = differenceInCalendarDays(now, date);
  if (days <= 0) return 'h:mm a';
  if (days <= 6) return 'EEE h:mm a';
  return isSameYear(date, now) ? 'MMM d, h:mm a' : 'MMM d, yyyy';
}
