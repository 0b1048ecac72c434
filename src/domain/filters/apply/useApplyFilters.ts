import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import type { FilterEventData } from '../analytics/filterEvents';
import { useFilterModifiedAnalytics } from '../analytics/useFilterModifiedAnalytics';
import { useFilter, useSelection } from '../FilterProvider';
import { appliedSelection } from '../selection';
import { toSearchParams } from './toSearchParams';

interface ApplyFiltersOptions {
  onFilterApply?: (params: SearchParamUpdates) => void;
  onFilterReset?: () => void;
  additionalAnalyticsData?: FilterEventData;
}

/** Turns what is chosen in the nearest filters, at the moment of the call, into a feed's search parameters. */
export function useApplyFilters({
  onFilterApply,
  onFilterReset,
  additionalAnalyticsData,
}: ApplyFiltersOptions) {
  const { filters, resetToDefaults } = useFilter();
  const [, store] = useSelection();
  const { trackFiltersModified } = useFilterModifiedAnalytics();
  return {
    applyFilters: (extraParams?: SearchParamUpdates) => {
      const before = toSearchParams(filters, appliedSelection(filters));
      const params = { ...toSearchParams(filters, store.getSelection()), ...extraParams };
      trackFiltersModified(additionalAnalyticsData, before, params);
      store.markApplied();
      onFilterApply?.(params);
    },
    resetFilters: () => {
      resetToDefaults();
      onFilterReset?.();
    },
  };
}
