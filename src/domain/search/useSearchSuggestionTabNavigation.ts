import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { getSearchLocationSupportsShipping } from '@/domain/location/getSearchLocationSupportsShipping';
import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CoreRoute } from '@/navigation/routes/core';

function navigateToSearchSuggestionTab(screen: string, params: object = {}) {
  // Where nothing is shipped to, the feed's delivery is nobody's choice: a search elsewhere would take it for one.
  const chosen = getSearchLocationSupportsShipping()
    ? params
    : { ...params, [DELIVERY_FLAGS_FILTER_NAME]: undefined };
  return openInHomeTab(CoreRoute.SearchSuggestionNavigator, { screen, params: chosen });
}

/** Search suggestions of the given vertical, opened where somebody can type. */
export const useSearchSuggestionTabNavigation = () => ({ navigateToSearchSuggestionTab });
