import { type Ref, Suspense } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { lazyPart } from '@/kit/core/lazyPart';
import type { Cx } from '@/kit/core/theme/cx';
import { FilterListSelection } from '../FilterListSelection';
import { FilterSliderSelection } from '../FilterSliderSelection';
import { type Filter, FilterType, type SelectionValue } from '../filter';
import { FilterNumericRangeSelection } from './FilterNumericRangeSelection';

/** Date filter: few feeds have one, and its calendar is large. */
const FilterDateSelection = lazyPart(() =>
  import('./FilterDateSelection').then((module) => module.FilterDateSelection),
);

export interface FilterWrapperProps {
  filter: Filter | undefined;
  /** Hears what is chosen now, and whether that is something. */
  onChange?: (values: SelectionValue[], isChosen: boolean) => void;
  /** Hears whether the typed range is valid. */
  onValidityChange?: (isValid: boolean) => void;
  /** Typed ranges: true takes them over while they are typed, false waits for "Go". */
  submitOnNumericRangeChange?: boolean;
  /** The id of the element that names the filter. */
  titleId?: string;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The input of a filter, according to its kind. */
export function FilterWrapper({ cx, testId, ref, ...props }: FilterWrapperProps) {
  const isList = props.filter?.type === FilterType.FilterList;
  return (
    <Box
      ref={ref}
      // Group role: a list is a group by itself.
      role={isList || !props.filter ? undefined : 'group'}
      aria-labelledby={isList ? undefined : props.titleId}
      cx={cx}
      testId={testId}
    >
      <FilterInput {...props} testId={testId} />
    </Box>
  );
}

function FilterInput({
  filter,
  onChange,
  onValidityChange,
  submitOnNumericRangeChange,
  titleId,
  testId,
}: Omit<FilterWrapperProps, 'cx' | 'ref'>) {
  switch (filter?.type) {
    case FilterType.FilterList:
      return <FilterListSelection filter={filter} onChange={onChange} titleId={titleId} testId={testId} />;
    case FilterType.FilterNumericRange:
      return (
        <FilterNumericRangeSelection
          filter={filter}
          onChange={onChange}
          onValidityChange={onValidityChange}
          submitOnChange={submitOnNumericRangeChange}
          testId={testId}
        />
      );
    case FilterType.FilterSlider:
      return (
        <FilterSliderSelection
          filter={filter}
          onChange={(value) => onChange?.([value], true)}
          testId={testId}
        />
      );
    case FilterType.FilterDate:
      return (
        <Suspense>
          <FilterDateSelection filter={filter} titleId={titleId} testId={testId} />
        </Suspense>
      );
    case undefined:
      return null;
  }
}
