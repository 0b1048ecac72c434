import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CoreRoute } from '@/navigation/routes/core';

const navigateToSearchSuggestionTab = (screen: string, params: object = {}) =>
  openInHomeTab(CoreRoute.SearchSuggestionNavigator, { screen, params });

/** Search suggestions of the given vertical, opened where somebody can type. */
export const useSearchSuggestionTabNavigation = () => ({ navigateToSearchSuggestionTab });
