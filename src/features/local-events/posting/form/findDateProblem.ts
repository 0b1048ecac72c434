import { format, isSameDay, isToday } from 'date-fns';
import type { EventDates } from './eventPost';
import { postLocalEventValidationMessages as messages } from './validation.messages';

/** Why an event can't take place then. Times of several days don't depend on each other. */
export function findDateProblem({ startDate, endDate, eventStartTime, eventEndTime }: EventDates) {
  if (!startDate || !endDate || !eventStartTime || !eventEndTime) return messages.dateTimeRequired;
  if (!isSameDay(startDate, endDate)) return undefined;
  // Written with two digits each, times compare like texts.
  if (isToday(startDate) && eventEndTime <= format(new Date(), 'HH:mm'))
    return messages.endTimeBeforeCurrentTime;
  return eventEndTime <= eventStartTime ? messages.endTimeBeforeStartTime : undefined;
}
