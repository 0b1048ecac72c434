import { useRef } from 'react';
import { BrowseElementNames } from '@/analytics/homeNames';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { FeedEventNames } from '@/domain/feed/analytics/feedEvents';
import { BrowseRoute } from '@/navigation/routes/search';

/** Header reports: what people press in the headers of the home and suggestion tabs. */
export function useBrowseAnalytics(screenName: string) {
  const previousTab = useRef({ index: 0, name: BrowseRoute.Items as string });

  const trackIconClick = (elementName: string) => () =>
    logEvent(FeedEventNames.BrowseTap, {
      screen_name: screenName,
      action_type: AnalyticsActionType.Click,
      element_type: AnalyticsElementType.Icon,
      element_name: elementName,
    });

  return {
    trackAccountIconClick: trackIconClick(BrowseElementNames.Account),
    trackCategoriesIconClick: trackIconClick(BrowseElementNames.AllCategories),
    trackNotificationsIconClick: trackIconClick(BrowseElementNames.Notifications),
    trackSavedItemsIconClick: trackIconClick(BrowseElementNames.SavedItems),

    trackSearchBarClick: (selectedTabIndex: number) =>
      logEvent(FeedEventNames.BrowseTap, {
        selected_tab_index: selectedTabIndex,
        action_type: AnalyticsActionType.Click,
        element_type: AnalyticsElementType.TextField,
        element_name: BrowseElementNames.SearchBar,
      }),

    trackTabChange(index: number, name: string) {
      const previous = previousTab.current;
      previousTab.current = { index, name };
      logEvent(FeedEventNames.BrowseTap, {
        screen_name: screenName,
        previous_tab_index: previous.index,
        previous_tab: previous.name,
        selected_tab_index: index,
        selected_tab: name,
        action_type: AnalyticsActionType.Click,
        element_name: BrowseElementNames.Tab,
      });
    },
  };
}
