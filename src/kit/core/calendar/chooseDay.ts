import { isBefore, isSameDay } from 'date-fns';

export interface DateRange {
  startDate?: Date;
  endDate?: Date;
}

/**
 * A pressed day begins a new range, which is that day alone until a later day extends it. So both ends are
 * always set, and one day is a range too.
 */
export function chooseDay({ startDate, endDate }: DateRange, day: Date): Required<DateRange> {
  const isBegun = startDate && (!endDate || isSameDay(startDate, endDate));
  return isBegun && !isBefore(day, startDate)
    ? { startDate, endDate: day }
    : { startDate: day, endDate: day };
}
