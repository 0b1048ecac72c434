import { useLogOnce } from '@/analytics/useLogOnce';
import { FeedContentType } from '@/config/FeedContentType';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { randomUUID } from '@/platform/device/random';
import { JobsHighIntentBar } from '../JobsHighIntentBar';
import { useSearchJobs } from './useSearchJobs';

/** Searches without typing: kinds of work, and what was searched for before. */
export function RecentJobSearches() {
  const { screenName } = useScreen();
  const { recentSearches, removeRecentSearch } = useRecentSearches(FeedContentType.Jobs);
  const { trackRecentSearch } = useSearchPerformedAnalytics(screenName, FeedContentType.Jobs);
  const { trackTotalRecentSearchSuggestions } = useSearchAnalytics(screenName);
  const { open } = useSearchJobs();
  const total = recentSearches?.length ?? 0;
  useLogOnce(
    () => trackTotalRecentSearchSuggestions(total, FeedQuerySource.Jobs),
    recentSearches && `${total} searches`,
  );

  function repeat(search: SearchSuggestion, index: number) {
    const userSearchId = randomUUID();
    trackRecentSearch({
      actionPath: search.actionPath,
      index,
      querySource: FeedQuerySource.Jobs,
      userSearchId,
      totalRecentSearchSuggestions: total,
    });
    open(search, userSearchId);
  }

  return (
    <SearchSuggestionList
      list={{
        testId: 'SearchSuggestionScreenRecentSearchesList',
        items: recentSearches ?? [],
        onSelectionPress: repeat,
        onIconPress: (actionPath) => removeRecentSearch(actionPath).catch(() => undefined),
      }}
      header={<JobsHighIntentBar testId="SearchSuggestionScreenAutocompleteJobsHighIntentBar" />}
      feedType={FeedContentType.Jobs}
      highlightMatch={false}
    />
  );
}
