import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { useLocalNewsNavigation } from './useLocalNewsNavigation';

interface LocalNewsSearch {
  q?: string;
  userSearchId?: string;
}

export function useLocalNewsActions() {
  const { navigateToLocalNewsSearchFeed } = useLocalNewsNavigation();
  const { trackKeywordSearch } = useSearchPerformedAnalytics(
    LocalNewsRoute.LocalNewsSearchFeed,
    FeedContentType.LocalNews,
  );
  return {
    /** Searches in the news; nothing happens without a text. */
    handleSubmitLocalNewsSearch: (search: LocalNewsSearch) => {
      const { q, userSearchId } = search;
      if (!q) return;
      if (userSearchId) trackKeywordSearch(q, undefined, undefined, userSearchId);
      navigateToLocalNewsSearchFeed(search);
    },
  };
}
