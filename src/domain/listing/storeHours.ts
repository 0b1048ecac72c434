import { addDays, format } from 'date-fns';

export const weekdays = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;
export type Weekday = (typeof weekdays)[number];

/**
 * Opening hours of a day as the business has written them, "9:00 AM – 6:00 PM", "Closed" or anything else, or as two
 * times such as "17:00".
 */
export type StoreDayHours = string | { opensAt: string; closesAt: string };
export type StoreHours = Partial<Record<Weekday, StoreDayHours | null>>;

/** Opening hours from the server: "Monday" with a text or several, of which the first counts. */
export type OpeningHours =
  readonly { day: string | null; hours: readonly string[] | null }[] | null | undefined;

/** Opening hours: of a day named twice the later entry counts. A shop that names none hasn't told them. */
export function readOpeningHours(openingHours: OpeningHours): StoreHours | undefined {
  const days = openingHours?.flatMap(({ day, hours }) =>
    day && hours?.[0] ? [[day.toLowerCase(), hours[0]]] : [],
  );
  return days?.length ? Object.fromEntries(days) : undefined;
}

const MINUTES_A_DAY = 24 * 60;

const weekdayIn = (days: number) => format(addDays(new Date(), days), 'EEEE').toLowerCase() as Weekday;

/** "17:30" is "5:30 PM". */
function formatTime(time: string) {
  const [hour = '', minutes = ''] = time.split(':');
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

/** Opening hours of a day as a text; empty if there are none. */
export function formatStoreDayHours(hours: StoreDayHours | null | undefined): string {
  if (!hours || typeof hours === 'string') return hours ?? '';
  return `${formatTime(hours.opensAt)} - ${formatTime(hours.closesAt)}`;
}

const isOpenAtAll = (hours: string) => hours !== '' && hours !== 'Closed';

/** Times in a text, as minutes since midnight, in the order in which they stand. */
const readTimes = (hours: string) =>
  [...hours.matchAll(/(\d{1,2}):(\d\d)\s*(PM)?/g)].map(
    ([, hour, minute, isAfternoon]) =>
      (Number(hour) % 12) * 60 + Number(minute) + (isAfternoon ? 12 * 60 : 0),
  );

/** A shop that opens later today counts as open; one that closes after midnight is open for the rest of today. */
function isStillOpenToday(hours: string) {
  if (/^open 24 hours$/i.test(hours)) return true;
  const [opening, closing] = readTimes(hours);
  if (opening === undefined || closing === undefined) return false;
  const now = new Date();
  const minutesNow = now.getHours() * 60 + now.getMinutes();
  return minutesNow < (closing <= opening ? MINUTES_A_DAY : closing);
}

export interface NextOpenDay {
  day: 'today' | 'tomorrow' | Weekday;
  hours: string;
}

/** The day on which people next find the shop open; nothing if it never opens. */
export function getStoreNextOpenDay(storeHours: StoreHours): NextOpenDay | undefined {
  const today = formatStoreDayHours(storeHours[weekdayIn(0)]);
  if (isOpenAtAll(today) && isStillOpenToday(today)) return { day: 'today', hours: today };
  for (let days = 1; days <= weekdays.length; days++) {
    const day = weekdayIn(days);
    const hours = formatStoreDayHours(storeHours[day]);
    if (isOpenAtAll(hours)) return { day: days === 1 ? 'tomorrow' : day, hours };
  }
  return undefined;
}
