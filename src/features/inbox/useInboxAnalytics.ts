import {
  type AlertTabType,
  eventTabProperties,
  InboxAnalyticsEventName,
  InboxElementName,
} from '@/analytics/inboxNames';
import type { EventParams } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useFirebase } from '@/analytics/useFirebase';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import { NotificationsRoute } from '@/navigation/routes/messages';

interface InboxUIEvent {
  /** The side of the inbox that the element belongs to. */
  alertType: AlertTabType;
  /** Screen of the event, if it isn't the one around the caller. */
  screenName?: string;
  elementType: AnalyticsElementType;
  elementName: string;
  actionType: AnalyticsActionType;
  /** The server's type of the alert. */
  alertTypeDescription?: string;
  /** Event fields, which replace standard ones of the same name. */
  additionalFields?: EventParams;
}

export function useInboxAnalytics() {
  const { name: currentScreen } = useScreen();
  const { logEvent } = useFirebase();
  return {
    logUIEvent({ alertType, screenName = currentScreen, ...event }: InboxUIEvent) {
      const { eventName, tabName, typeDescriptionKey } = eventTabProperties[alertType];
      logEvent(eventName, {
        screen_name: screenName,
        element_name: event.elementName,
        element_type: event.elementType,
        action_type: event.actionType,
        tab_name: tabName,
        [typeDescriptionKey]: event.alertTypeDescription,
        ...event.additionalFields,
      });
    },

    logPulldownRefresh: () =>
      logEvent(InboxAnalyticsEventName.InboxUIEvent, {
        screen_name: currentScreen,
        element_name: InboxElementName.InboxList,
        element_type: AnalyticsElementType.List,
        action_type: AnalyticsActionType.PullRefresh,
      }),

    logNoResponseActionBanner: (extra?: EventParams) =>
      logEvent(InboxAnalyticsEventName.NotificationUIEvent, {
        screen_name: NotificationsRoute.Inbox,
        element_name: InboxElementName.NoResponseActionBanner,
        element_type: AnalyticsElementType.Banner,
        action_type: AnalyticsActionType.Show,
        ...extra,
      }),
  };
}
