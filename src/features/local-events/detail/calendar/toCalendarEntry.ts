import { readInstant } from '@/config/format/readDate';
import type { LocalEventDetailsFragment } from '@/graphql/generated/events';
import { LocalEventsDeepLinkPath } from '@/navigation/routes/localEvents';
import type { CalendarEntry } from '@/platform/other-apps/calendar';

/** The notes lead back to the event's page. */
export function toCalendarEntry(event: LocalEventDetailsFragment): CalendarEntry {
  const { id, title, startDate, endDate, timeZone, address, ticketLink } = event;
  const read = (date: string | null) => readInstant(date, timeZone ?? undefined)?.toISOString();
  return {
    title: title ?? '',
    startDate: read(startDate),
    endDate: read(endDate),
    location: address ?? undefined,
    url: ticketLink || undefined,
    notes: `${LocalEventsDeepLinkPath.LocalEventsDetails}/${id}`,
  };
}
