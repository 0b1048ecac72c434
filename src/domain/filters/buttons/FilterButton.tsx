import { useIntl } from 'react-intl';
import { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { useIsJobsNewFiltersButtonEnabled } from '@/config/experiments/jobs';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { IconButton } from '@/kit/core/IconButton';
import { FilterOutlined } from '@/kit/core/icons/FilterOutlined';
import { FilterRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import { getHasCategoryFilterApplied, omitFiltersFromAllFiltersPage } from '../appliedFilters';
import { useFilter } from '../FilterProvider';
import { useFilterNavigation } from '../useFilterNavigation';
import { filterButtonMessages as messages } from './buttons.messages';
import { LabelledFilterButton } from './LabelledFilterButton';
import type { FilterSortButtonProps } from './SortButton';
import { useFilterSortAnalytics } from './useFilterSortAnalytics';
import { useFilterSortButtonStyles } from './useFilterSortButtonStyles';

/** Filter button: opens all filters of the surrounding feed, besides place and delivery. */
export function FilterButton({ testId = 'FilterButton', ...props }: FilterSortButtonProps) {
  const { formatMessage } = useIntl();
  const { feedContentType, searchParams, searchSessionId, categoryInfo, updateSearchParams } =
    useProvideFeed();
  const { filters, nonDefaultFiltersAreApplied } = useFilter();
  const { navigateToAllFilters } = useFilterNavigation();
  const { trackButtonClick } = useFilterSortAnalytics();
  const { trackFilterClick } = useJobsAnalytics();
  const cid = searchParams.cid ?? categoryInfo?.categoryId;
  const isActive =
    nonDefaultFiltersAreApplied || getHasCategoryFilterApplied(feedContentType, { ...searchParams, cid });
  const { buttonStyles, iconStyles } = useFilterSortButtonStyles(isActive);
  const isJobsFeed = isJobsFeedContentType(feedContentType);
  const { isJobsNewFiltersButtonEnabled } = useIsJobsNewFiltersButtonEnabled(isJobsFeed);
  const canOpen = useHasScreen(FilterRoute.FiltersStack);
  if (!canOpen || omitFiltersFromAllFiltersPage(filters).length === 0) return null;

  function open() {
    if (isJobsFeed) trackFilterClick(searchSessionId);
    else trackButtonClick(LDKeywordSearchElementName.Filter);
    navigateToAllFilters(updateSearchParams);
  }

  if (isJobsFeed && isJobsNewFiltersButtonEnabled)
    return <LabelledFilterButton {...props} isActive={isActive} onClick={open} testId={testId} />;

  return (
    <IconButton
      {...props}
      aria-label={formatMessage(messages.filters)}
      onClick={open}
      hitSlop={8}
      cx={buttonStyles}
      testId={testId}
    >
      <FilterOutlined cx={iconStyles} fontSize="small" testId={`${testId}.FilterIcon`} />
    </IconButton>
  );
}
