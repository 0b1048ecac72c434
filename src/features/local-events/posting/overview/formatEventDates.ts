import { isSameDay } from 'date-fns';
import type { IntlShape } from 'react-intl';
import type { EventDates } from '../form/eventPost';

/** "Sat, Jun 6" or "Jun 6 - Jun 8", and "6:00 PM - 8:00 PM"; nothing until all is chosen. */
export function formatEventDates(
  { startDate, endDate, eventStartTime, eventEndTime }: EventDates,
  { formatDate, formatTime }: Pick<IntlShape, 'formatDate' | 'formatTime'>,
) {
  if (!startDate || !endDate || !eventStartTime || !eventEndTime) return undefined;
  const monthDay = { month: 'short', day: 'numeric' } as const;
  const writeTime = (time: string) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return formatTime(new Date(2000, 0, 1, hours, minutes));
  };
  return {
    date: isSameDay(startDate, endDate)
      ? formatDate(startDate, { weekday: 'short', ...monthDay })
      : `${formatDate(startDate, monthDay)} - ${formatDate(endDate, monthDay)}`,
    time: `${writeTime(eventStartTime)} - ${writeTime(eventEndTime)}`,
  };
}
