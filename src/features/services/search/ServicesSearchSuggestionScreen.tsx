import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { useProvideSearchQuery, useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { AUTOCOMPLETE_TYPE, type SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Spinner } from '@/kit/core/Spinner';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { randomUUID } from '@/platform/device/random';
import { useServicesActions } from './useServicesActions';
import { useServicesAutocomplete } from './useServicesAutocomplete';
import { useServicesRecentSearches } from './useServicesRecentSearches';

const NAME = 'ServicesSearchSuggestionScreen';

/** Below the search field while it searches for services. */
export function ServicesSearchSuggestionScreen() {
  const q = useProvideSearchQuery().query.trim();
  const { handleSubmitServicesSearch } = useServicesActions();
  useScreenEvents(NAME);
  useSubmitSearch((text) => handleSubmitServicesSearch(text, randomUUID()));
  return (
    <Screen name={NAME} edges={['left', 'right', 'bottom']} testId={NAME}>
      {q ? <Suggestions q={q} /> : <RecentSearches />}
    </Screen>
  );
}

function RecentSearches() {
  const { recentSearches = [], removeRecentSearch } = useServicesRecentSearches();
  const { handleSubmitServicesSearch } = useServicesActions();
  const { trackRecentSearch } = useSearchPerformedAnalytics(NAME, FeedContentType.Services);
  if (recentSearches.length === 0) return null;

  function repeat({ label, actionPath }: SearchSuggestion, index: number) {
    const userSearchId = randomUUID();
    const totalRecentSearchSuggestions = recentSearches.length;
    trackRecentSearch({ actionPath, index, userSearchId, totalRecentSearchSuggestions });
    handleSubmitServicesSearch(label, userSearchId);
  }

  return (
    <SearchSuggestionList
      list={{
        testId: `${NAME}RecentSearchesList`,
        items: recentSearches,
        onSelectionPress: repeat,
        onIconPress: (actionPath) => removeRecentSearch(actionPath).catch(() => undefined),
      }}
      feedType={FeedContentType.Services}
      highlightMatch={false}
    />
  );
}

function Suggestions({ q }: { q: string }) {
  const { suggestions, isLoading } = useServicesAutocomplete(q);
  const { handleSubmitServicesSearch } = useServicesActions();
  const { trackAutocompleteSearch, trackRecentSearch, trackSeeAllResults } = useSearchPerformedAnalytics(
    NAME,
    FeedContentType.Services,
  );

  function pick({ type, label, actionPath }: SearchSuggestion, index: number) {
    const userSearchId = randomUUID();
    if (type === AUTOCOMPLETE_TYPE) {
      const labels = suggestions.map((suggestion) => suggestion.label);
      const { ServicesAutocomplete } = FeedQuerySource;
      trackAutocompleteSearch(actionPath, index, q, userSearchId, labels, ServicesAutocomplete);
    } else {
      const totalRecentSearchSuggestions = suggestions.length;
      trackRecentSearch({ actionPath, index, userSearchId, totalRecentSearchSuggestions });
    }
    handleSubmitServicesSearch(label, userSearchId);
  }

  function seeAll() {
    trackSeeAllResults(q, undefined, FeedQuerySource.Services, randomUUID());
    handleSubmitServicesSearch(q);
  }

  return (
    <>
      {isLoading && <Spinner cx={{ padding: 16 }} testId={`${NAME}Spinner`} />}
      <SearchSuggestionList
        list={{ testId: `${NAME}List`, query: q, items: suggestions, onSelectionPress: pick }}
        onFooterPress={isLoading ? undefined : seeAll}
        feedType={FeedContentType.Services}
        highlightMatch={false}
      />
    </>
  );
}
