export const LocalEventsRoute = {
  LocalEvents: 'LocalEventsOtherFeed',
  LocalEventsFeed: 'LocalEventsFeed',
  LocalEventsSearchFeed: 'LocalEventsSearchFeed',
  LocalEventsDetails: 'LocalEventsDetails',
} as const;

/** The flow in which people post an event of their own, or change one. */
export const LocalEventPostingRoute = {
  LocalEventPostingStack: 'LocalEventPostingStack',
  PostLocalEvent: 'PostLocalEventScreen',
  EventImageEdit: 'EventImageEdit',
  AddEventTitleDescription: 'AddEventTitleDescriptionScreen',
  AddEventAddress: 'AddEventAddressScreen',
  PostLocalEventConfirmation: 'PostLocalEventConfirmationScreen',
  LocalEventPostingDateTimeSelector: 'LocalEventPostingDateTimeSelector',
} as const;

export const LOCAL_EVENTS_DETAILS_PATH = 'local-events/detail/';

export const LocalEventsActionPath = {
  LocalEventsOtherFeed: 'local-events/other',
  LocalEventsFeed: 'local-events',
  LocalEventsSearchFeed: 'local-events/search',
  LocalEventsDetails: `${LOCAL_EVENTS_DETAILS_PATH}:id`,
} as const;

/** What a calendar entry keeps, followed by "/" and the event's id, to lead back into the app. */
export const LocalEventsDeepLinkPath = {
  LocalEventsDetails: 'rivurederu:///local-events/detail',
} as const;
