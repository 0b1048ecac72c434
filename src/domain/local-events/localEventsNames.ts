import { ownNames, type ValueOf } from '@/analytics/ownNames';

export const LocalEventsEventName = {
  UserHasLocalEventsFeed: 'user_has_local_events_feed',
  /** Feed event, which also tells of presses; the element says of what. */
  UserViewedLocalEventsFeed: 'user_viewed_local_events_feed',
} as const;

export const LocalEventsEventType = {
  LocalEventsFeed: 'local_events_feed_ui',
  LocalEventsSearchFeed: 'local_events_search_feed_ui',
} as const;

export const LocalEventsElementName = {
  AddToCalendarButton: 'add_to_calendar_button',
  GetTicketsButton: 'get_tickets_button',
  LocalEventsEmptyState: 'local_events_empty_state',
  LocalEventsFeed: 'local_events_feed',
  LocalEventsV2Feed: 'local_events_v2_feed',
} as const;
export type LocalEventsElementName = ValueOf<typeof LocalEventsElementName>;

/** Posting event for all that people do with events of their own. */
export const LOCAL_EVENT_POSTING_UI_EVENT = 'local_event_posting_ui_event';

export const MyEventsAnalyticsElementName = ownNames(
  'InitiateDelete',
  'ConfirmDelete',
  'CancelDelete',
  'Share',
  'EditEvent',
);
export type MyEventsAnalyticsElementName = ValueOf<typeof MyEventsAnalyticsElementName>;
