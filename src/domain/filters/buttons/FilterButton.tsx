import { useIntl } from 'react-intl';
import { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { IconButton } from '@/kit/core/IconButton';
import { FilterOutlined } from '@/kit/core/icons/FilterOutlined';
import { FilterRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import { getHasCategoryFilterApplied, omitFiltersFromAllFiltersPage } from '../appliedFilters';
import { useFilter } from '../FilterProvider';
import { useFilterNavigation } from '../useFilterNavigation';
import { filterButtonMessages as messages } from './buttons.messages';
import type { FilterSortButtonProps } from './SortButton';
import { useFilterSortAnalytics } from './useFilterSortAnalytics';
import { useFilterSortButtonStyles } from './useFilterSortButtonStyles';

/** Opens all that the surrounding feed can be narrowed by, besides place and delivery. */
export function FilterButton({ testId = 'FilterButton', ...props }: FilterSortButtonProps) {
  const { formatMessage } = useIntl();
  const { feedContentType, searchParams, categoryInfo, updateSearchParams } = useProvideFeed();
  const { filters, nonDefaultFiltersAreApplied } = useFilter();
  const { navigateToAllFilters } = useFilterNavigation();
  const { trackButtonClick } = useFilterSortAnalytics();
  const cid = searchParams.cid ?? categoryInfo?.categoryId;
  const { buttonStyles, iconStyles } = useFilterSortButtonStyles(
    nonDefaultFiltersAreApplied || getHasCategoryFilterApplied(feedContentType, { ...searchParams, cid }),
  );
  const canOpen = useHasScreen(FilterRoute.FiltersStack);
  if (!canOpen || omitFiltersFromAllFiltersPage(filters).length === 0) return null;

  function open() {
    trackButtonClick(LDKeywordSearchElementName.Filter);
    navigateToAllFilters(updateSearchParams);
  }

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
