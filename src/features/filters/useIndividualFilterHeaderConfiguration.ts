import { useEffectEvent, useLayoutEffect } from 'react';
import { useFilter } from '@/domain/filters/FilterProvider';
import type { Filter } from '@/domain/filters/filter';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { useStackHeaderConfiguration } from '@/frame/stack-header/useStackHeaderConfiguration';
import { useBackWithinSheet } from '@/frame/useBackWithinSheet';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useCloseFiltersButton } from './CloseFiltersContext';
import { createResetItem } from './createResetItem';
import { useFilterResetAnalytics } from './useFilterResetAnalytics';

interface IndividualFilterHeader {
  title: string;
  analyticsScreenName: string;
  isShortCut?: boolean;
  currentFilter?: Filter;
  canResetFilter: boolean;
  hideResetButton?: boolean;
  /** Takes the place of the filter's own reset. */
  customResetHandler?: () => void;
  /** Called before the screen goes back. */
  onBackPressed?: () => void;
}

/**
 * The bar over a single filter. Its left button leads back to all filters or, where the feed has opened the filter in a
 * sheet, closes that; its right button takes the filter's setting back.
 */
export function useIndividualFilterHeaderConfiguration({
  title,
  analyticsScreenName,
  isShortCut = false,
  currentFilter,
  canResetFilter,
  hideResetButton = false,
  customResetHandler,
  onBackPressed,
}: IndividualFilterHeader) {
  const { resetToDefaults } = useFilter();
  const { trackResetSingleFilter } = useFilterResetAnalytics({ title });
  const { updateHeader } = useStackHeaderConfiguration();
  const closeButton = useCloseFiltersButton();
  useBackWithinSheet(onBackPressed);
  const goBack = useStableCallback(() => onBackPressed?.());
  const reset = useStableCallback(() => {
    trackResetSingleFilter();
    if (customResetHandler) customResetHandler();
    else if (currentFilter) resetToDefaults(currentFilter);
  });

  const show = useEffectEvent(() =>
    updateHeader({
      analyticsScreenName,
      title,
      leftNavigationBarItems: [isShortCut ? closeButton : getLDNavigationBackButton(goBack)],
      rightNavigationBarItems: hideResetButton ? [] : [createResetItem(canResetFilter, reset)],
    }),
  );
  useLayoutEffect(() => show(), [title, analyticsScreenName, isShortCut, canResetFilter, hideResetButton]);
}
