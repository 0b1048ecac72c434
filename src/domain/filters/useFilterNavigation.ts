import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterRoute } from '@/navigation/routes/search';

/** What is chosen becomes the feed's new search parameters. */
type ApplyFilters = (updates: SearchParamUpdates) => void;

/** Opens the filter screens, which stand outside of the feed, on what the feed can be narrowed by. */
export function useFilterNavigation() {
  const { filters, feedContentType, searchParams, categoryInfo } = useProvideFeed();
  const open = (route: string, props: object) =>
    LDNavigation.navigateToRoute(route, { filters, feedContentType, searchParams, ...props });
  return {
    navigateToAllFilters: (onFilterApply: ApplyFilters) =>
      open(FilterRoute.AllFilters, { categoryInfo, onFilterApply }),
    navigateToFiltersLocation: (onFilterApply: ApplyFilters) =>
      open(FilterRoute.FiltersLocation, { onFilterApply, isShortCut: true }),
    navigateToSingleFilter: (filterId: string, onFilterApply: ApplyFilters) =>
      open(FilterRoute.SingleFilter, { filterId, onFilterApply, isShortCut: true }),
  };
}
