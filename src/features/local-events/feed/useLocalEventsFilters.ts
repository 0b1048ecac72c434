import { useProvideFeed } from '@/domain/feed/FeedContext';
import { isFilterList, type ListFilter } from '@/domain/filters/filter';

/** One choice can only be on or off. */
const isBoolean = (filter: Parameters<typeof isFilterList>[0]): filter is ListFilter =>
  isFilterList(filter) && filter.options.length === 1;

export const hasBooleanFiltersApplied = (booleanFilters: readonly ListFilter[]) =>
  booleanFilters.some(({ options }) => options.some(({ selected }) => selected));

/** Filters of the surrounding feed of events. */
export function useLocalEventsFilters() {
  const { filters, loading, updateSearchParams } = useProvideFeed();
  return {
    filterGroups: filters.filter((filter) => !isBoolean(filter)).map((filter) => [filter]),
    booleanFilters: filters.filter(isBoolean),
    loading,
    handleApply: updateSearchParams,
    handleResetAllFilters: () =>
      updateSearchParams(Object.fromEntries(filters.map(({ id }) => [id, undefined]))),
  };
}
