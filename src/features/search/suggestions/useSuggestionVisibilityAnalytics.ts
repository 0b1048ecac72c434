import {
  translateAnalyticsSearchDomain,
  translateAnalyticsSuggestionDomain,
} from '@/analytics/live-events/searchParts';
import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';

/** Reports which suggestions somebody saw before they picked one. */
export function useSuggestionVisibilityAnalytics() {
  const { logEvent } = useNRTAnalytics();
  return {
    trackVisibleSuggestions: (
      userSearchId: string,
      query: string,
      suggestions: readonly SearchSuggestion[],
    ) =>
      logEvent({
        type: 'com.lindora.v2.AutocompleteSuggestionImpressionEvent',
        version: '0.1',
        search: translateAnalyticsSearchDomain(userSearchId, query),
        suggestion: translateAnalyticsSuggestionDomain(suggestions),
      }),
  };
}
