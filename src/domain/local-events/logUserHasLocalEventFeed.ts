import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { LocalEventsElementName, LocalEventsEventName } from './localEventsNames';

/** Tells analytics and marketing that somebody is offered the events of their area. */
export function logUserHasLocalEventFeed(
  elementName: LocalEventsElementName = LocalEventsElementName.LocalEventsFeed,
) {
  const params = {
    action_type: AnalyticsActionType.Show,
    element_name: elementName,
    element_type: AnalyticsElementType.Screen,
  };
  logEvent(LocalEventsEventName.UserHasLocalEventsFeed, params);
  logBrazeEvent(LocalEventsEventName.UserHasLocalEventsFeed, params);
}
