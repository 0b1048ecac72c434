import { FeedContentType } from '@/config/FeedContentType';
import { useLocalEventsV2Experiment } from '@/domain/local-events/useLocalEventsV2Experiment';
import { useProvideSearchQuery, useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { useLocalEventsAnalytics } from '../useLocalEventsAnalytics';
import { useLocalEventsActions } from './useLocalEventsActions';

const NAME = 'LocalEventsSearchSuggestionScreen';

/** Recent searches for events, below the search field. Typed text isn't completed. */
export const LocalEventsSearchSuggestionScreen = withScreenGate(
  () => {
    const isTyping = useProvideSearchQuery().query.trim() !== '';
    const { recentSearches, removeRecentSearch, ...actions } = useLocalEventsActions();
    const { logKeywordSearch } = useLocalEventsAnalytics();
    useScreenEvents(NAME);

    function search(q: string) {
      actions.handleSubmitLocalEventsSearchBar({ q });
      actions.handleSaveRecentSearch({ q });
    }
    useSubmitSearch((q) => {
      logKeywordSearch(q);
      search(q);
    });

    return (
      <Screen name={NAME} edges={['left', 'right', 'bottom']} testId={NAME}>
        {!isTyping && recentSearches && (
          <SearchSuggestionList
            list={{
              testId: `${NAME}.RecentSearches`,
              items: recentSearches,
              onSelectionPress: ({ label }) => search(label),
              onIconPress: removeRecentSearch,
            }}
            feedType={FeedContentType.LocalEvents}
            highlightMatch={false}
          />
        )}
      </Screen>
    );
  },
  () => useLocalEventsV2Experiment().isLocalEventsV2Enabled,
);
