import { useIntl } from 'react-intl';
import { useFilterResetAnalytics } from '@/domain/filters/analytics/useFilterResetAnalytics';
import { useFilter } from '@/domain/filters/FilterProvider';
import type { Filter } from '@/domain/filters/filter';
import { getLDNavigationBackButton, getLDNavigationCloseButton } from '@/frame/headerButtons';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import type { LDNavigationBarProps, NavigationBarItem } from '@/kit/native/LDNavigationBar';
import { filterSheetMessages as messages } from './filters.messages';
import { useBackWithinSheet } from './useBackWithinSheet';

function useResetItem(canReset: boolean, reset: () => void): NavigationBarItem {
  const { formatMessage } = useIntl();
  return {
    title: formatMessage(commonActions.reset),
    tint: canReset ? 'link' : 'secondary',
    suffixTestID: '.clear',
    pressHandler: () => {
      if (canReset) reset();
    },
  };
}

interface AllFiltersHeader {
  resetFiltersToDefaults: () => void;
  canResetFilters: boolean;
}

/** The bar over the list of all filters: closes the sheet, and takes all filters back. */
export function useAllFiltersHeaderConfiguration({
  resetFiltersToDefaults,
  canResetFilters,
}: AllFiltersHeader): LDNavigationBarProps {
  const { formatMessage } = useIntl();
  return {
    title: formatMessage(messages.allFilters),
    leftItems: [getLDNavigationCloseButton()],
    rightItems: [useResetItem(canResetFilters, resetFiltersToDefaults)],
  };
}

interface IndividualFilterHeader {
  title: string;
  isShortCut?: boolean;
  currentFilter?: Filter;
  canResetFilter: boolean;
  hideResetButton?: boolean;
  /** Takes the place of the filter's own reset. */
  customResetHandler?: () => void;
  /** Comes before the way back. */
  onBackPressed?: () => void;
}

/** The bar over a single setting: leads back or, opened from the feed, closes the sheet, and takes it back. */
export function useIndividualFilterHeaderConfiguration({
  title,
  isShortCut = false,
  currentFilter,
  canResetFilter,
  hideResetButton = false,
  customResetHandler,
  onBackPressed,
}: IndividualFilterHeader): LDNavigationBarProps {
  const { resetToDefaults } = useFilter();
  const { trackResetSingleFilter } = useFilterResetAnalytics({ title });
  const resetItem = useResetItem(canResetFilter, () => {
    trackResetSingleFilter();
    if (customResetHandler) customResetHandler();
    else if (currentFilter) resetToDefaults(currentFilter);
  });
  useBackWithinSheet(onBackPressed);
  return {
    title,
    leftItems: [isShortCut ? getLDNavigationCloseButton() : getLDNavigationBackButton(onBackPressed)],
    rightItems: hideResetButton ? [] : [resetItem],
  };
}
