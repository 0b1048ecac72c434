import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { SORT_FILTER_NAME } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { IconButton } from '@/kit/core/IconButton';
import { Sorting } from '@/kit/core/icons/Sorting';
import { FilterRoute } from '@/navigation/routes/search';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useFilter, useSelection } from '../FilterProvider';
import { isDefaultChoice } from '../selection';
import { useFilterNavigation } from '../useFilterNavigation';
import { filterButtonMessages as messages } from './buttons.messages';
import { useFilterSortAnalytics } from './useFilterSortAnalytics';
import { useFilterSortButtonStyles } from './useFilterSortButtonStyles';

export interface FilterSortButtonProps extends AccessibilityProps {
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Sort button: changes the order of the surrounding feed, if it can be sorted. */
export function SortButton({ testId, ...props }: FilterSortButtonProps) {
  const { formatMessage } = useIntl();
  const { updateSearchParams } = useProvideFeed();
  const { filters } = useFilter();
  const [selection] = useSelection();
  const { navigateToSingleFilter } = useFilterNavigation();
  const { trackButtonClick } = useFilterSortAnalytics();
  const sorting = filters.find(({ id }) => id === SORT_FILTER_NAME);
  const { buttonStyles, iconStyles } = useFilterSortButtonStyles(
    sorting !== undefined && !isDefaultChoice(selection, sorting),
  );
  const canOpen = useHasScreen(FilterRoute.FiltersStack);
  if (!sorting || !canOpen) return null;

  function open() {
    trackButtonClick(LDKeywordSearchElementName.Sort);
    navigateToSingleFilter(SORT_FILTER_NAME, updateSearchParams);
  }

  return (
    <IconButton
      {...props}
      aria-label={formatMessage(messages.sort)}
      onClick={open}
      hitSlop={8}
      cx={buttonStyles}
      testId={testId}
    >
      <Sorting cx={iconStyles} fontSize="small" testId={testId && `${testId}.SortIcon`} />
    </IconButton>
  );
}
