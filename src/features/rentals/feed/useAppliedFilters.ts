import { useProvideFeed } from '@/domain/feed/FeedContext';

/** The short names of the surrounding feed's filters, as events tell them. */
export function useAppliedFilters(): string {
  const { filters } = useProvideFeed();
  return filters.flatMap(({ shortcut }) => shortcut?.label ?? []).join(',');
}
