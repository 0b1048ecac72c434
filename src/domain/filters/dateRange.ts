import { format } from 'date-fns';
import { readDay } from '@/config/format/readDate';
import { localizeDateTime } from '@/config/texts/translate';

interface Days {
  startDate?: Date;
  endDate?: Date;
}

const DAY = 'yyyy-MM-dd';

/** Days as a filter's value: "2025-01-05,2025-01-08". */
export const writeDateRange = ({ startDate, endDate }: Required<Days>) =>
  [startDate, endDate].map((day) => format(day, DAY)).join();

export function readDateRange(value = ''): Days {
  const [startDate, endDate] = value.split(',').map(readDay);
  return { startDate, endDate };
}

/** "Jan 5 – Jan 8" */
export const describeDateRange = (value: string) =>
  Object.values(readDateRange(value))
    .flatMap((day: Date | undefined) =>
      day ? [localizeDateTime(day, { month: 'short', day: 'numeric' })] : [],
    )
    .filter((day, index, days) => days.indexOf(day) === index)
    .join(' – ');
