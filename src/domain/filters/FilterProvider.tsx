import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { FilterStore } from './FilterStore';
import type { Filter } from './filter';
import { choiceIn, isDefaultChoice, type Selection } from './selection';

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
  /** Without a filter, all of them. */
  resetToDefaults: (filter?: Filter) => void;
}

type SelectionWriters = Pick<
  FilterStore,
  'selectValue' | 'clearValue' | 'clearAllValues' | 'replaceSelected'
>;

export const FilterProviderContext = createContext<FilterReaders | null>(null);
export const SelectionContext = createContext<[Selection, SelectionWriters] | null>(null);

interface FilterProviderProps extends PropsWithChildren {
  filters: readonly Filter[];
  treatFiltersAsDefaults?: readonly string[];
}

/** Keeps the filters of a screen, sheet or bar, and what is chosen in them. */
export function FilterProvider({ filters, treatFiltersAsDefaults = [], children }: FilterProviderProps) {
  const [store] = useState(() => new FilterStore(filters));
  const selection = useSyncExternalStore(store.subscribe, store.getSelection, store.getSelection);
  useEffect(() => store.setFilters(filters), [store, filters]);

  const readers: FilterReaders = {
    filters,
    selectedFilters: filters.flatMap((filter) => {
      const values = choiceIn(selection, filter).map(({ value }) => value);
      return values.length > 0 ? [{ id: filter.id, values }] : [];
    }),
    nonDefaultFiltersAreApplied: filters.some(
      (filter) => !treatFiltersAsDefaults.includes(filter.id) && !isDefaultChoice(selection, filter),
    ),
    isFilterDefault: (filter, { checkIfFilterIsTreatedAsDefault = false } = {}) =>
      (checkIfFilterIsTreatedAsDefault && treatFiltersAsDefaults.includes(filter.id)) ||
      isDefaultChoice(store.getSelection(), filter),
    resetToDefaults: store.resetToDefaults,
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

/** What is chosen, and how to change it. */
export function useSelection() {
  const selection = useContext(SelectionContext);
  if (!selection) throw new Error('useSelection needs a FilterProvider above it');
  return selection;
}
