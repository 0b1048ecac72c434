import { SORT_FILTER_NAME } from '@/config/searchParameters';

export enum FilterType {
  FilterList = 'list',
  FilterNumericRange = 'numericRange',
  FilterSlider = 'slider',
  FilterDate = 'date',
}

interface FilterBase {
  /** Unique among the filters of a feed; mostly also the search parameter that the filter sets. */
  id: string;
  title: string;
  subTitle?: string;
  /** Always open: lists of filters show its input without a press. */
  doNotCollapse?: boolean;
  /** Shortcut bars have a pill of its own for the filter. */
  shortcut?: { label: string; rank: number };
}

export interface FilterOption {
  label: string;
  value: string;
  /** The option narrows the feed now. */
  selected?: boolean;
  defaultSelected?: boolean;
  subLabel?: string;
}

export interface ListFilter extends FilterBase {
  type: FilterType.FilterList;
  options: FilterOption[];
  multiSelect?: boolean;
  /** "Select all": offers an entry for all options; at least one has to stay chosen. */
  showSelectAll?: boolean;
  search?: boolean;
}

/** Slider filter: one choice among options in an order, such as distances. */
export interface SliderFilter extends FilterBase {
  type: FilterType.FilterSlider;
  options: FilterOption[];
}

export interface DateFilter extends FilterBase {
  type: FilterType.FilterDate;
  options: FilterOption[];
}

/** One end of a range. Its id is the search parameter that it sets. */
export interface RangeEnd {
  id: string;
  label: string;
  /** The value by which the feed is narrowed now. */
  value?: string;
}

export interface NumericRangeFilter extends FilterBase {
  type: FilterType.FilterNumericRange;
  /** The unit: "$" makes it a range of money. */
  units?: string;
  lowerBound?: number;
  upperBound?: number;
  minimumOption: RangeEnd;
  maximumOption: RangeEnd;
}

export type Filter = ListFilter | SliderFilter | DateFilter | NumericRangeFilter;

/** One choice in a filter. That of a range's end has the end's id as its label. */
export interface SelectionValue {
  /** The filter's id. */
  id: string;
  label: string;
  value: string;
}

export const isFilterList = (filter: Filter): filter is ListFilter => filter.type === FilterType.FilterList;
export const isFilterSlider = (filter: Filter): filter is SliderFilter =>
  filter.type === FilterType.FilterSlider;
export const isFilterNumericRange = (filter: Filter): filter is NumericRangeFilter =>
  filter.type === FilterType.FilterNumericRange;
export const isFilterDate = (filter: Filter): filter is DateFilter => filter.type === FilterType.FilterDate;

/** The filters that are told apart by name. */
export const FilterTargetNames = { SORT: SORT_FILTER_NAME } as const;

/** The label of a range of dates that somebody has chosen on the calendar. */
export const FilterLabels = { Custom: 'custom' } as const;
