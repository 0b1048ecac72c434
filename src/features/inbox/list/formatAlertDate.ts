import { formatDistanceStrict } from 'date-fns';
import { defineMessage, type IntlShape } from 'react-intl';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/config/format/durations';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readInstant } from '@/config/format/readDate';

type Count = { count: number };

const messages = {
  now: defineMessage({
    id: 'inbox.alertDate.now',
    defaultMessage: 'Now',
    description: 'When something reached the inbox: less than a minute ago. As short as possible',
  }),
  minutes: defineMessage<Count>({
    id: 'inbox.alertDate.minutes',
    defaultMessage: '{count}m',
    description: 'When something reached the inbox, in minutes ago. As short as possible',
  }),
  hours: defineMessage<Count>({
    id: 'inbox.alertDate.hours',
    defaultMessage: '{count}h',
    description: 'When something reached the inbox, in hours ago. As short as possible',
  }),
  days: defineMessage<Count>({
    id: 'inbox.alertDate.days',
    defaultMessage: '{count}d',
    description: 'When something reached the inbox, in days ago. As short as possible',
  }),
};

/** How long ago, in as little room as possible: the name beside it needs it more. */
export function formatAlertDate(
  dateAdded: string | null,
  now: number,
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
): string {
  const date = readInstant(dateAdded);
  if (!date) return '';
  const age = now - date.getTime();
  const count = (unit: number) => ({ count: Math.floor(age / unit) });
  if (age < MINUTE_MS) return formatMessage(messages.now);
  if (age < HOUR_MS) return formatMessage(messages.minutes, count(MINUTE_MS));
  if (age < DAY_MS) return formatMessage(messages.hours, count(HOUR_MS));
  if (age < 7 * DAY_MS) return formatMessage(messages.days, count(DAY_MS));
  if (age < 300 * DAY_MS) return LDDateFormatter.formatToMonthAndDay(date);
  return LDDateFormatter.formatToMonthAndYear(date);
}

/** The same age for screen readers: "4 hours ago" where others see "4h", and otherwise what others see. */
export function spellOutAlertDate(
  dateAdded: string | null,
  now: number,
  intl: Pick<IntlShape, 'formatMessage'>,
): string {
  const date = readInstant(dateAdded);
  if (!date) return '';
  const age = now - date.getTime();
  if (age < MINUTE_MS || age >= 7 * DAY_MS) return formatAlertDate(dateAdded, now, intl);
  return formatDistanceStrict(date, now, { addSuffix: true, roundingMethod: 'floor' });
}
