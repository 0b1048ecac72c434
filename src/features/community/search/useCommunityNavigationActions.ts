import { FeedContentType } from '@/config/FeedContentType';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { CommunityRoute } from '@/navigation/routes/community';

interface CommunitySearch {
  q?: string;
  userSearchId?: string;
}

export function useCommunityNavigationActions() {
  const { navigateToCommunitySearchFeed } = useCommunityNavigation();
  const { trackKeywordSearch } = useSearchPerformedAnalytics(
    CommunityRoute.CommunityFeedSearchSuggestion,
    FeedContentType.Community,
  );
  return {
    /** Searches the questions; nothing happens without a text. */
    handleSubmitCommunitySearch: (search: CommunitySearch) => {
      const { q, userSearchId } = search;
      if (!q) return;
      if (userSearchId) trackKeywordSearch(q, undefined, undefined, userSearchId);
      navigateToCommunitySearchFeed(search);
    },
  };
}
