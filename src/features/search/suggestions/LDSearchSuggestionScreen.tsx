import { FeedContentType } from '@/config/FeedContentType';
import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { useProvideSearchQuery, useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { AUTOCOMPLETE_TYPE, type SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { LD_SEARCH_SUGGESTIONS_SCREEN_NAME } from '@/domain/search/suggestions/searchSuggestionsScreenName';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { useSearchFeedNavigation } from '@/domain/search/useSearchFeedNavigation';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { FeedActionPath } from '@/navigation/routes/search';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { useRouteParams } from '@/navigation/useRouteParams';
import { randomUUID } from '@/platform/device/random';
import { createRecentsActionPath } from './createRecentsActionPath';
import { LDSearchSuggestionList } from './LDSearchSuggestionList';
import { QuickSearchLists } from './QuickSearchLists';
import { useSuggestionVisibilityAnalytics } from './useSuggestionVisibilityAnalytics';

/** Suggestions below the search field while it searches for things for sale. */
export function LDSearchSuggestionScreen() {
  const { cid, [DELIVERY_FLAGS_FILTER_NAME]: delivery } = useRouteParams<{ cid: string; delivery: string }>();
  const { query, visibleAutocompleteSuggestionsRef } = useProvideSearchQuery();
  const { trackVisibleSuggestions } = useSuggestionVisibilityAnalytics();
  const { trackAutocompleteSearch, trackKeywordSearch, trackSeeAllResults } = useSearchPerformedAnalytics(
    LD_SEARCH_SUGGESTIONS_SCREEN_NAME,
    FeedContentType.Default,
  );
  const { navigateToSearchFeedActionPath } = useSearchFeedNavigation();
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();
  const { saveRecentSearch } = useRecentSearches();
  useScreenEvents(LD_SEARCH_SUGGESTIONS_SCREEN_NAME);

  const remember = ({ actionPath, ...search }: SearchSuggestion) =>
    saveRecentSearch({ ...search, actionPath: createRecentsActionPath(actionPath) }).catch(() => undefined);

  const paramsFor = (q: string) => ({ q, cid, [DELIVERY_FLAGS_FILTER_NAME]: delivery });

  useSubmitSearch((text) => {
    const userSearchId = randomUUID();
    const params = paramsFor(text);
    trackKeywordSearch(text, cid, undefined, userSearchId);
    navigateToItemsSearchFeed(userSearchId, params);
    remember({
      type: AUTOCOMPLETE_TYPE,
      label: text,
      actionPath: LDUrlUtilities.appendQueryParams(FeedActionPath.SearchFeed, params),
    });
  });

  function selectSuggestion(suggestion: SearchSuggestion, index: number) {
    const userSearchId = randomUUID();
    trackVisibleSuggestions(userSearchId, query, visibleAutocompleteSuggestionsRef.current);
    trackAutocompleteSearch(suggestion.actionPath, index, query, userSearchId);
    const source = { QUERY_SOURCE: FeedQuerySource.ItemsAutocomplete };
    navigateToSearchFeedActionPath(
      LDUrlUtilities.appendQueryParams(suggestion.actionPath, source),
      userSearchId,
    );
    remember(suggestion);
  }

  function seeAllResults() {
    const userSearchId = randomUUID();
    trackVisibleSuggestions(userSearchId, query, visibleAutocompleteSuggestionsRef.current);
    trackSeeAllResults(query, cid, undefined, userSearchId);
    navigateToItemsSearchFeed(userSearchId, paramsFor(query.trim()));
  }

  return (
    <Screen name={LD_SEARCH_SUGGESTIONS_SCREEN_NAME} edges={['left', 'right', 'bottom']}>
      {query.trim() ? (
        <LDSearchSuggestionList
          query={query}
          cid={cid}
          delivery={delivery}
          onSelectSuggestion={selectSuggestion}
          onSeeAllResultsPress={seeAllResults}
          baseTestID="search-suggestion-screen"
        />
      ) : (
        <QuickSearchLists />
      )}
    </Screen>
  );
}
