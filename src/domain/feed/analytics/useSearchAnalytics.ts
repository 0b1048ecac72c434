import { type EventParams, logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useUserId } from '@/state/session/session';
import { type AlertStates, FeedEventNames, SearchElementNames } from './feedEvents';

const { Click, Show } = AnalyticsActionType;

/** What people do around the results of a search. */
export function useSearchAnalytics(screenName?: string) {
  const [userId] = useUserId();
  const log = (event: string, params: EventParams) => logEvent(event, { screen_name: screenName, ...params });
  const logAlertClick = (element: SearchElementNames, params?: EventParams) =>
    log(LDSearchEventType.SaveSearch, {
      action_type: Click,
      element_type: AnalyticsElementType.Button,
      element_name: element,
      ...params,
    });

  return {
    trackDeliveryTabChange: (selectedTab: string, previousTab: string) =>
      log(FeedEventNames.FeedTabTap, {
        previous_tab: previousTab,
        selected_tab: selectedTab,
        action_type: Click,
        element_name: SearchElementNames.DeliveryTab,
      }),
    trackTotalRecentSearchSuggestions: (total: number, querySource?: string) =>
      log(LDSearchEventType.KeywordSearch, {
        action_type: Show,
        element_name: SearchElementNames.RecentSearchSuggestionsList,
        total_recent_search_suggestions: total,
        query_source: querySource,
      }),
    trackSearchAlertButtonClick: (alertState: AlertStates) =>
      logAlertClick(SearchElementNames.SearchAlertButton, { alert_state: alertState }),
    trackSearchAlertEmptyStateClick: () => logAlertClick(SearchElementNames.SearchAlertEmptyState),
    trackSearchAlertFABClick: () => logAlertClick(SearchElementNames.SearchAlertFAB),
    trackSearchAlertFeedTileClick: () => logAlertClick(SearchElementNames.SearchAlertFeedTile),
    trackSearchAlertToastManageClick: () => logAlertClick(SearchElementNames.SearchAlertToastManage),
    trackSearchAlertToastUndoClick: (alertState?: AlertStates) =>
      logAlertClick(SearchElementNames.SearchAlertToastUndo, { alert_state: alertState }),
    trackSearchAlertFeatureHighlightVisible: () =>
      log(LDSearchEventType.SaveSearch, {
        action_type: Show,
        element_type: AnalyticsElementType.Modal,
        element_name: SearchElementNames.SearchAlertFeatureHighlightOverlay,
        user_id: userId,
      }),
  };
}
