import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { useProvideSearchQuery, useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { LD_SEARCH_SUGGESTIONS_SCREEN_NAME as NAME } from '@/domain/search/suggestions/searchSuggestionsScreenName';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { randomUUID } from '@/platform/device/random';
import { JobSuggestions } from './JobSuggestions';
import { RecentJobSearches } from './RecentJobSearches';
import { useSearchJobs } from './useSearchJobs';

/** Suggestions below the search field while it searches for jobs. */
export function JobsSearchSuggestionScreen() {
  const q = useProvideSearchQuery().query.trim();
  const { trackKeywordSearch } = useSearchPerformedAnalytics(NAME, FeedContentType.Jobs);
  const { searchFor } = useSearchJobs();
  useScreenEvents(NAME);
  useSubmitSearch((text) => {
    const userSearchId = randomUUID();
    trackKeywordSearch(text, undefined, FeedQuerySource.Jobs, userSearchId);
    searchFor(text, userSearchId);
  });
  return (
    <Screen name={NAME} edges={['left', 'right', 'bottom']}>
      {q ? <JobSuggestions q={q} /> : <RecentJobSearches />}
    </Screen>
  );
}
