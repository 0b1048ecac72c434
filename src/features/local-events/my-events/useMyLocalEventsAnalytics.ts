import { useRoute } from '@react-navigation/native';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import {
  LOCAL_EVENT_POSTING_UI_EVENT,
  type MyEventsAnalyticsElementName,
} from '@/domain/local-events/localEventsNames';

/** Analytics of what people do with the events that they have posted. */
export function useMyLocalEventsAnalytics() {
  const { name } = useRoute();
  return {
    trackButtonClick: (elementName: MyEventsAnalyticsElementName, id: string) =>
      logEvent(LOCAL_EVENT_POSTING_UI_EVENT, {
        screen_name: name,
        element_name: elementName,
        action_type: AnalyticsActionType.Click,
        id,
      }),
  };
}
