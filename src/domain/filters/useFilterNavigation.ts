import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterRoute } from '@/navigation/routes/search';
import { useSetFilterViewHeight } from './useSetFilterViewHeight';
import { useUpdateGlobalFilterView } from './useUpdateGlobalFilterView';

/** Applies the filters: what is chosen becomes the feed's new search parameters. */
type ApplyFilters = (updates: SearchParamUpdates) => void;

/** Opens the filter sheet on what the surrounding feed can be narrowed by. */
export function useFilterNavigation() {
  const { filters, feedContentType, searchParams, categoryInfo } = useProvideFeed();
  const { setFilterViewHeight } = useSetFilterViewHeight();
  const { allFiltersScreenIsOpenRef, offerFilters } = useUpdateGlobalFilterView();

  const open = (route: string, props: object) => {
    offerFilters();
    return LDNavigation.navigateToRoute(route, { feedContentType, searchParams, ...props });
  };
  return {
    navigateToAllFilters: (onFilterApply: ApplyFilters) =>
      open(FilterRoute.AllFilters, { onFilterApply, allFiltersScreenIsOpenRef, categoryInfo }),
    navigateToFiltersLocation: (onFilterApply: ApplyFilters) =>
      open(FilterRoute.FiltersLocation, { onFilterApply, isShortCut: true }),
    /** Opens a single filter. Without a callback the "All filters" screen is to apply the choice. */
    navigateToSingleFilter: (filterId: string, onFilterApply?: ApplyFilters) => {
      setFilterViewHeight(filterId, filters);
      return open(FilterRoute.SingleFilter, {
        onFilterApply,
        filterId,
        isShortCut: onFilterApply !== undefined,
      });
    },
  };
}
