import { isSameDay, parse } from 'date-fns';
import type { EventDates } from './eventPost';
import { postLocalEventValidationMessages as messages } from './validation.messages';

/** Why an event can't take place then. A form that was left unfinished can name days that have passed since. */
export function findDateProblem({ startDate, endDate, eventStartTime, eventEndTime }: EventDates) {
  if (!startDate || !endDate || !eventStartTime || !eventEndTime) return messages.dateTimeRequired;
  if (parse(eventEndTime, 'HH:mm', new Date(endDate)) <= new Date()) return messages.endTimeBeforeCurrentTime;
  // Times of several days don't depend on each other. Written with two digits each, they compare like texts.
  return isSameDay(startDate, endDate) && eventEndTime <= eventStartTime
    ? messages.endTimeBeforeStartTime
    : undefined;
}
