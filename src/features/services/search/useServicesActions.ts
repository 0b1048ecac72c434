import { useRoute } from '@react-navigation/native';
import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { useServicesRecentSearches } from './useServicesRecentSearches';

export function useServicesActions() {
  const { trackKeywordSearch } = useSearchPerformedAnalytics(useRoute().name, FeedContentType.Services);
  const { navigateToServicesFeed } = useServicesNavigation();
  const { saveServiceRecentSearch } = useServicesRecentSearches();
  return {
    /** Searches for providers; nothing happens without a text. */
    handleSubmitServicesSearch(text: string, userSearchId?: string) {
      const q = text.trim();
      if (!q) return;
      if (userSearchId) trackKeywordSearch(text, undefined, FeedQuerySource.Services, userSearchId);
      saveServiceRecentSearch(q);
      navigateToServicesFeed({ q, ...(userSearchId && { userSearchId }) });
    },
  };
}
