import { readDay } from '@/config/format/readDay';
import { localizeDateTime } from '@/config/texts/translate';

interface Days {
  startDate?: Date;
  endDate?: Date;
}

const writeDay = (day: Date) =>
  [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

/** Date ranges as a filter's value: "2025-01-05,2025-01-08". */
export const writeDateRange = ({ startDate, endDate }: Required<Days>) =>
  [startDate, endDate].map(writeDay).join();

export function readDateRange(value = ''): Days {
  const [startDate, endDate] = value.split(',').map(readDay);
  return { startDate, endDate };
}

/** Date ranges in words: "Jan 5 – Jan 8". */
export const describeDateRange = (value: string) =>
  Object.values(readDateRange(value))
    .flatMap((day: Date | undefined) =>
      day ? [localizeDateTime(day, { month: 'short', day: 'numeric' })] : [],
    )
    .filter((day, index, days) => days.indexOf(day) === index)
    .join(' – ');
