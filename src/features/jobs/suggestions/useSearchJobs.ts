import { FeedContentType } from '@/config/FeedContentType';
import { AUTOCOMPLETE_TYPE, type SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { useSearchFeedNavigation } from '@/domain/search/useSearchFeedNavigation';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { FeedRoute } from '@/navigation/routes/search';
import { Url } from '@/navigation/url/Url';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';

/** Opens searches for jobs and remembers them on this device. */
export function useSearchJobs() {
  const { saveRecentSearch } = useRecentSearches(FeedContentType.Jobs);
  const { navigateToSearchFeedActionPath } = useSearchFeedNavigation();
  const { navigateToJobsSearchFeed } = useJobsNavigation();
  const remember = (search: SearchSuggestion) => void saveRecentSearch(search).catch(() => undefined);

  return {
    searchFor: (q: string, userSearchId: string) => {
      const params = { q, QUERY_SOURCE: FeedQuerySource.Jobs };
      remember({ type: AUTOCOMPLETE_TYPE, label: q, actionPath: Url.create(FeedRoute.SearchFeed, params) });
      navigateToJobsSearchFeed(userSearchId, params);
    },
    open: (search: SearchSuggestion, userSearchId: string) => {
      navigateToSearchFeedActionPath(search.actionPath, userSearchId);
      remember(search);
    },
  };
}
