import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { LDCategoryBrowseList } from '@/domain/categories/browse/LDCategoryBrowseList';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { useSearchFeedNavigation } from '@/domain/search/useSearchFeedNavigation';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { BrowseRoute } from '@/navigation/routes/search';
import { randomUUID } from '@/platform/device/random';
import { ListingsHighIntentBar } from '../results/ListingsHighIntentBar';
import { createRecentsActionPath } from './createRecentsActionPath';
import { suggestionMessages as messages } from './suggestions.messages';

const ignoreFailure = () => undefined;

/** Searches without typing: popular ones, recent ones, and the categories. */
export function QuickSearchLists({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { recentSearches = [], saveRecentSearch, removeRecentSearch } = useTrackedRecentSearches(screenName);
  const { navigateToSearchFeedActionPath } = useSearchFeedNavigation();
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();
  const { trackCategorySearch, trackHighIntentSearch, trackRecentSearch } = useSearchPerformedAnalytics(
    screenName,
    FeedContentType.Default,
  );

  function repeatSearch(search: SearchSuggestion, index: number) {
    const { actionPath } = search;
    const userSearchId = randomUUID();
    const totalRecentSearchSuggestions = recentSearches.length;
    trackRecentSearch({ actionPath, index, userSearchId, totalRecentSearchSuggestions });
    navigateToSearchFeedActionPath(actionPath, userSearchId);
    saveRecentSearch({ ...search, actionPath: createRecentsActionPath(actionPath) }).catch(ignoreFailure);
  }

  return (
    <SearchSuggestionList
      list={{
        testId: 'recent-search-list',
        items: recentSearches,
        onSelectionPress: repeatSearch,
        onIconPress: (actionPath) => removeRecentSearch(actionPath).catch(ignoreFailure),
      }}
      highlightMatch={false}
      header={
        <ListingsHighIntentBar
          testId={testId && `${testId}HighIntentBar`}
          analyticsElementName="PopularSearchShortCuts"
          onSelectionPressed={({ actionPath, id }, index) => {
            const userSearchId = randomUUID();
            trackHighIntentSearch(actionPath, id, index, userSearchId);
            navigateToSearchFeedActionPath(actionPath, userSearchId);
          }}
        />
      }
      footer={
        <>
          <Text component="h2" variant="h5" cx={styles.title}>
            {formatMessage(messages.categoryListTitle)}
          </Text>
          <LDCategoryBrowseList
            scrollable={false}
            onCategoryNodeClick={({ id }) => {
              const userSearchId = randomUUID();
              trackCategorySearch(id, userSearchId);
              navigateToItemsSearchFeed(userSearchId, { cid: id });
            }}
          />
        </>
      }
    />
  );
}

function useTrackedRecentSearches(screenName: string) {
  const searches = useRecentSearches();
  const { name } = useRoute();
  const { trackTotalRecentSearchSuggestions } = useSearchAnalytics(screenName);
  const { recentSearches } = searches;

  const track = useEffectEvent(() => {
    if (!recentSearches || name !== BrowseRoute.Items) return;
    trackTotalRecentSearchSuggestions(recentSearches.length, FeedContentType.Default);
  });
  useEffect(() => track(), [recentSearches]);
  return searches;
}

const useStyles = makeStyles(({ spacing }) => ({ title: { padding: spacing(3, 2, 1) } }));
