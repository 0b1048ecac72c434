import { useRef } from 'react';
import { type EventParams, logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { type AlertStates, SearchElementNames } from '@/domain/feed/analytics/feedEvents';
import { useUserId } from '@/state/session/session';

/** What people do about alerts for items like the one on screen. */
export function useSimilarItemsAlertAnalytics(screenName: string, listingId = '') {
  const [userId] = useUserId();
  const hasBeenViewed = useRef(false);

  const log = (event: string, params: EventParams, alertState: AlertStates) =>
    logEvent(event, {
      screen_name: screenName,
      element_type: AnalyticsElementType.Button,
      ...params,
      alert_state: alertState,
      listing_id: listingId,
      user_id: userId,
    });
  const button = { element_name: SearchElementNames.SimilarItemsAlertButton };
  const save = { element_name: SearchElementNames.SimilarItemsAlertOnSave };
  const click = { action_type: AnalyticsActionType.Click };

  return {
    trackSimilarItemsAlertButtonClick: (alertState: AlertStates) =>
      log(LDSearchEventType.SaveSearch, { ...click, ...button }, alertState),
    /** Reports once that the alert button has come into view, however often it does. */
    trackSimilarItemsAlertButtonViewed: (alertState: AlertStates) => {
      if (hasBeenViewed.current) return;
      hasBeenViewed.current = true;
      log(LDSearchEventType.ModuleViewed, { action_type: AnalyticsActionType.Show, ...button }, alertState);
    },
    /** The alert came or went because the item was saved or no longer is. */
    trackSimilarItemsAlertOnSave: (alertState: AlertStates) =>
      log(LDSearchEventType.SaveSearch, { ...click, ...save }, alertState),
  };
}
