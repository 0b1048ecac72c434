import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CoreRoute } from '@/navigation/routes/core';

const navigateToSearchSuggestionTab = (screen: string, params: object = {}) =>
  openInHomeTab(CoreRoute.SearchSuggestionNavigator, { screen, params });

/** Opens the search where somebody can type, at the given vertical's suggestions. */
export const useSearchSuggestionTabNavigation = () => ({ navigateToSearchSuggestionTab });
