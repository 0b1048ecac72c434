import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { DateRangePicker } from '@/kit/core/calendar/DateRangePicker';
import { readDateRange, writeDateRange } from './dateRange';
import { useFilter, useSelection } from './FilterProvider';
import { type DateFilter, FilterLabels, type SelectionValue } from './filter';

interface DateRangeSelectionProps {
  filter: DateFilter;
  onChange?: (value: SelectionValue) => void;
  /** The id of the element that names the calendar. */
  titleId?: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A date range of one's own choice, in place of the filter's options. */
export function DateRangeSelection({ filter, onChange, titleId, testId, ref }: DateRangeSelectionProps) {
  const { getDataForDateFilter } = useFilter();
  const [, { replaceSelected }] = useSelection();
  const custom = getDataForDateFilter(filter).selectedValues.find(
    ({ label }) => label === FilterLabels.Custom,
  );
  return (
    <DateRangePicker
      ref={ref}
      aria-labelledby={titleId}
      dates={readDateRange(custom?.value)}
      minDate={new Date()}
      onChange={(days) => {
        const value = { id: filter.id, label: FilterLabels.Custom, value: writeDateRange(days) };
        replaceSelected([value]);
        onChange?.(value);
      }}
      testId={testId}
    />
  );
}
