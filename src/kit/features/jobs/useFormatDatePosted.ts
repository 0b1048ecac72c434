import { differenceInCalendarDays, startOfToday } from 'date-fns';
import { useIntl } from 'react-intl';
import { readInstant } from '@/config/format/readDate';
import { useClock } from '../../core/hooks/useClock';
import { daysAgoMessage, postedDaysAgoMessage } from './jobs.messages';

/** Tells how long ago a job was posted, on its own or as the beginning of a sentence. */
export function useFormatDatePosted(beginsSentence = false) {
  const { formatMessage } = useIntl();
  const message = beginsSentence ? postedDaysAgoMessage : daysAgoMessage;
  const today = useClock(() => startOfToday().getTime());
  return {
    formatDate: (datePosted: string | undefined): string => {
      const date = readInstant(datePosted);
      if (!date) return '';
      return formatMessage(message, { days: Math.max(0, differenceInCalendarDays(today, date)) });
    },
  };
}
