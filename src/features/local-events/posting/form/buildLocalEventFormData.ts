import { TZDate } from '@date-fns/tz';
import { readInstant } from '@/config/format/readDate';
import type { MyLocalEventFragment } from '@/graphql/generated/events';
import { type LocalEventPostFormValues, newEventPost, PriceType, writeDay } from './eventPost';
import type { EventPhotoIds } from './transformLocalEventPost';

/** The day and the time that clocks at the event's place show. */
function readWallTime(date: string | null, timeZone: string | null) {
  const instant = readInstant(date, timeZone ?? undefined);
  if (!instant) return { day: '', time: '' };
  const there = timeZone ? new TZDate(instant.getTime(), timeZone) : instant;
  const time = [there.getHours(), there.getMinutes()].map((part) => String(part).padStart(2, '0'));
  return {
    day: writeDay(new Date(there.getFullYear(), there.getMonth(), there.getDate())),
    time: time.join(':'),
  };
}

/** A posted event as the form takes it. */
export function buildLocalEventFormData(event: MyLocalEventFragment): LocalEventPostFormValues {
  const { location, price } = event;
  const start = readWallTime(event.startDate, event.timeZone);
  const end = readWallTime(event.endDate, event.timeZone);
  return {
    id: event.id,
    title: event.title ?? '',
    description: event.description ?? '',
    ticketLink: event.ticketLink ?? '',
    startDate: start.day,
    endDate: end.day,
    eventStartTime: start.time,
    eventEndTime: end.time,
    location: {
      streetAddress1: location?.streetAddress1 ?? '',
      city: location?.city ?? '',
      state: location?.state ?? '',
      zipcode: location?.zipcode ?? '',
      latitude: location?.latitude ?? '',
      longitude: location?.longitude ?? '',
    },
    categoryIds: event.categoryIds ?? newEventPost.categoryIds,
    audiences: event.audiences ?? '',
    priceType: price === '0' ? PriceType.Free : PriceType.Paid,
    price: price ?? '',
  };
}

/** The photo that a posted event has already. */
export const readPhotoIds = (event: MyLocalEventFragment | undefined): EventPhotoIds => ({
  fullResUUID: event?.fullResImage?.uuid ?? undefined,
  croppedUUID: event?.croppedImage?.uuid ?? undefined,
});
