import { differenceInCalendarDays, startOfToday } from 'date-fns';
import { useIntl } from 'react-intl';
import { LDDateFormatter, MON_DATE_YEAR_FORMAT } from '@/config/format/LDDateFormatter';
import { readInstant } from '@/config/format/readDate';
import { useClock } from '../../core/hooks/useClock';
import {
  activeMessage,
  closedMessage,
  dueMessage,
  expiredMessage,
  hiredMessage,
  jobPostMessages as messages,
} from './jobPost.messages';

const endings = { REMOVED: closedMessage, HIRED: hiredMessage, EXPIRED: expiredMessage };

const isEnding = (status: string | undefined): status is keyof typeof endings =>
  status !== undefined && Object.hasOwn(endings, status);

/** How a job post is doing; without the date that belongs to it there is nothing to say. */
export function useJobPostStatusLabel(dueDate?: string, status?: string, updatedDate?: string) {
  const { formatMessage } = useIntl();
  const due = readInstant(dueDate);
  const today = useClock(() => startOfToday().getTime());

  function describe(): string | undefined {
    if (status === 'REJECTED') return formatMessage(messages.unlisted);
    if (status === 'PENDING') return formatMessage(messages.pending);
    if (status === 'ACTIVE')
      return due && formatMessage(activeMessage, { days: Math.abs(differenceInCalendarDays(due, today)) });
    const date = LDDateFormatter.format(isEnding(status) ? updatedDate : dueDate, MON_DATE_YEAR_FORMAT);
    return date ? formatMessage(isEnding(status) ? endings[status] : dueMessage, { date }) : undefined;
  }

  return { statusLabel: describe(), showActions: status === 'ACTIVE' };
}
