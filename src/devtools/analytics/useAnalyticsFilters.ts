import { FilterType, type ListFilter } from '@/domain/filters/filter';
import { useLocalFilterState } from '@/domain/filters/useLocalFilterState';
import { eventProviders, selectEvents } from '@/state/slices/analytics';
import { store } from '@/state/store';

const listFilter = (id: string, title: string, names: readonly string[], search = false): ListFilter => ({
  type: FilterType.FilterList,
  id,
  title,
  shortcut: { label: title, rank: 0 },
  multiSelect: true,
  search,
  options: names.map((name) => ({ label: name, value: name })),
});

/** Narrows the log by where events went and where they arose. Not subscribed: the screen shows a copy as well. */
export function useAnalyticsFilters() {
  const screens = new Set(selectEvents(store.getState()).flatMap(({ screen }) => screen ?? []));
  return useLocalFilterState([
    listFilter('provider', 'Provider', eventProviders),
    listFilter('screen', 'Screen', [...screens], true),
  ]);
}
