import { useEffectEvent, useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { useStackHeaderConfiguration } from '@/frame/stack-header/useStackHeaderConfiguration';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useCloseFiltersButton } from './CloseFiltersContext';
import { createResetItem } from './createResetItem';
import { filterSheetMessages as messages } from './filters.messages';

interface AllFiltersHeader {
  resetFiltersToDefaults: () => void;
  canResetFilters: boolean;
  analyticsScreenName?: string;
}

/** The bar over the list of all filters: closes the sheet, and takes all filters back. */
export function useAllFiltersHeaderConfiguration({
  resetFiltersToDefaults,
  canResetFilters,
  analyticsScreenName = LDSearchScreenName.Filters,
}: AllFiltersHeader) {
  const { formatMessage } = useIntl();
  const { updateHeader } = useStackHeaderConfiguration();
  const closeButton = useCloseFiltersButton();
  const reset = useStableCallback(resetFiltersToDefaults);

  const show = useEffectEvent(() =>
    updateHeader({
      analyticsScreenName,
      title: formatMessage(messages.allFilters),
      leftNavigationBarItems: [closeButton],
      rightNavigationBarItems: [createResetItem(canResetFilters, reset)],
    }),
  );
  useLayoutEffect(() => show(), [canResetFilters, analyticsScreenName]);
}
