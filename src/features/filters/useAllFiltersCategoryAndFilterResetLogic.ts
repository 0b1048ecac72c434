import { useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { SKIP_FORCED_CATEGORY, SOURCE } from '@/config/searchParameters';
import type { FeedCategoryInfo } from '@/domain/feed/FeedContext';
import { LDQuerySource } from '@/domain/feed/LDQuerySource';
import type { SearchParams, SearchParamUpdates } from '@/domain/feed/searchParams';
import { getHasCategoryFilterApplied } from '@/domain/filters/appliedFilters';
import { useApplyFilters } from '@/domain/filters/apply/useApplyFilters';
import { useFilter } from '@/domain/filters/FilterProvider';
import { useFilterResetAnalytics } from './useFilterResetAnalytics';

interface CategoryAndResetOptions {
  onFilterApply?: (params: SearchParamUpdates) => void;
  feedContentType?: FeedContentType;
  searchParams?: SearchParams;
  categoryInfo?: FeedCategoryInfo;
}

/** The category of a feed, applied as soon as it is chosen, and the way back to a feed that nothing narrows. */
export function useAllFiltersCategoryAndFilterResetLogic({
  onFilterApply,
  feedContentType = FeedContentType.Default,
  searchParams = {},
  categoryInfo,
}: CategoryAndResetOptions = {}) {
  const { nonDefaultFiltersAreApplied, resetToDefaults } = useFilter();
  const { applyFilters } = useApplyFilters({ onFilterApply, additionalAnalyticsData: { feedContentType } });
  const { trackResetAllFilters } = useFilterResetAnalytics();
  const [categoryId, setCategoryId] = useState(searchParams.cid || categoryInfo?.categoryId);
  const hasCategoryFilterApplied = getHasCategoryFilterApplied(feedContentType, {
    ...searchParams,
    cid: categoryId,
  });

  function applyCurrentFiltersWithCategoryId(cid?: string) {
    setCategoryId(cid);
    applyFilters({
      cid,
      // Forced categories have to be skipped, or the server would choose the same one again.
      ...(!cid &&
        categoryInfo?.isForcedCategory && {
          [SKIP_FORCED_CATEGORY]: 'true',
          [SOURCE]: LDQuerySource.SkipForcedCategory,
        }),
    });
  }

  function resetFiltersToDefaults() {
    trackResetAllFilters();
    resetToDefaults();
    if (hasCategoryFilterApplied) applyCurrentFiltersWithCategoryId();
  }

  return {
    categoryId,
    applyCurrentFiltersWithCategoryId,
    resetFiltersToDefaults,
    canResetFilters: nonDefaultFiltersAreApplied || hasCategoryFilterApplied,
  };
}
