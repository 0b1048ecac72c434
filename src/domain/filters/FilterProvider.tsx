import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { describeChoice } from './describeChoice';
import { FilterStore } from './FilterStore';
import type {
  DateFilter,
  Filter,
  ListFilter,
  NumericRangeFilter,
  SelectionValue,
  SliderFilter,
} from './filter';
import { choiceIn, isDefaultChoice, rangeChoice, type Selection } from './selection';

interface DefaultOptions {
  /** Filters that never count as set by the person are then at their default, whatever is chosen in them. */
  checkIfFilterIsTreatedAsDefault?: boolean;
}

export interface FilterReaders {
  filters: readonly Filter[];
  /** The chosen values by filter; a filter without a choice has no entry. */
  selectedFilters: { id: string; values: string[] }[];
  nonDefaultFiltersAreApplied: boolean;
  isFilterDefault: (filter: Filter, options?: DefaultOptions) => boolean;
  /** Resets the given filter; without one, all of them. */
  resetToDefaults: (filter?: Filter) => void;
  getDataForListFilter: (filter: ListFilter) => { selectedValues: SelectionValue[] };
  getDataForSliderFilter: (filter: SliderFilter) => { selectedValues: SelectionValue[] };
  getDataForDateFilter: (filter: DateFilter) => {
    selectedValues: SelectionValue[];
    aggregatedDisplayValues?: string;
  };
  getDataForNumericFilter: (filter: NumericRangeFilter) => ReturnType<typeof rangeChoice>;
  getSelectedValuesTextForFilter: (filter: Filter) => string | undefined;
  /**
   * The final selection, for the owner of the filters, once the person has decided. Only this one knows of a choice that
   * was made since the last drawing.
   */
  collectFinalSelectedValues: () => Selection;
}

export const FilterProviderContext = createContext<FilterReaders | null>(null);
export const SelectionContext = createContext<[Selection, FilterStore] | null>(null);

interface FilterProviderProps extends PropsWithChildren {
  filters: readonly Filter[];
  treatFiltersAsDefaults?: readonly string[];
}

/** Keeps the filters of a screen, sheet or bar, and what is chosen in them. */
export function FilterProvider({ filters, treatFiltersAsDefaults = [], children }: FilterProviderProps) {
  const [store] = useState(() => new FilterStore(filters));
  const selection = useSyncExternalStore(store.subscribe, store.getSelection, store.getSelection);
  useEffect(() => store.setFilters(filters), [store, filters]);

  const choiceOf = (filter: Filter) => choiceIn(selection, filter);
  const describe = (filter: Filter) => describeChoice(filter, choiceOf(filter));

  const readers: FilterReaders = {
    filters,
    selectedFilters: filters.flatMap((filter) => {
      const values = choiceOf(filter).map(({ value }) => value);
      return values.length > 0 ? [{ id: filter.id, values }] : [];
    }),
    nonDefaultFiltersAreApplied: filters.some(
      (filter) => !treatFiltersAsDefaults.includes(filter.id) && !isDefaultChoice(selection, filter),
    ),
    isFilterDefault: (filter, { checkIfFilterIsTreatedAsDefault = false } = {}) =>
      (checkIfFilterIsTreatedAsDefault && treatFiltersAsDefaults.includes(filter.id)) ||
      isDefaultChoice(selection, filter),
    resetToDefaults: store.resetToDefaults,
    getDataForListFilter: (filter) => ({ selectedValues: choiceOf(filter) }),
    getDataForSliderFilter: (filter) => ({ selectedValues: choiceOf(filter) }),
    getDataForDateFilter: (filter) => ({
      selectedValues: choiceOf(filter),
      aggregatedDisplayValues: describe(filter),
    }),
    getDataForNumericFilter: (filter) => rangeChoice(filter, choiceOf(filter)),
    getSelectedValuesTextForFilter: describe,
    collectFinalSelectedValues: store.getSelection,
  };

  return (
    <FilterProviderContext value={readers}>
      <SelectionContext value={[selection, store]}>{children}</SelectionContext>
    </FilterProviderContext>
  );
}

/** The filters of the nearest provider and what is chosen in them. */
export function useFilter() {
  const readers = useContext(FilterProviderContext);
  if (!readers) throw new Error('useFilter needs a FilterProvider above it');
  return readers;
}

/** The selection of the nearest provider's filters, and how to change it. */
export function useSelection() {
  const selection = useContext(SelectionContext);
  if (!selection) throw new Error('useSelection needs a FilterProvider above it');
  return selection;
}

/** Restores the selection as it was when the calling screen came up. */
export function useRestoreSelection() {
  const [, store] = useSelection();
  const [before] = useState(store.getSelection);
  return { restoreSelection: () => store.setSelection(before) };
}
