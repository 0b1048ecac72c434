import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { FeedContentType } from '@/config/FeedContentType';
import { LocalEventsElementName, LocalEventsEventName } from '@/domain/local-events/localEventsNames';
import { logUserHasLocalEventFeed } from '@/domain/local-events/logUserHasLocalEventFeed';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import type { LocalEventDetailsFragment, LocalEventFragment } from '@/graphql/generated/events';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';

const { Click, Show } = AnalyticsActionType;
const { Button, EmptyState, Screen, Tile } = AnalyticsElementType;

const describeTile = (event: LocalEventFragment | LocalEventDetailsFragment) => ({
  id: event.id,
  owner_id: event.ownerId,
  event_end_date: event.endDate,
  event_neighborhood: event.neighborhood,
  event_start_date: event.startDate,
  event_title: event.title,
  event_category: event.category,
});

const describeEvent = (event: LocalEventDetailsFragment) => ({
  ...describeTile(event),
  event_address: event.address,
  event_age: event.minimumAge,
  event_cost: event.price,
  posted_date: event.postedDate,
});

type Described = Partial<ReturnType<typeof describeEvent>>;

const log =
  (actionType: AnalyticsActionType, elementType: AnalyticsElementType, elementName?: string) =>
  (screenName: string, event: Described = {}) =>
    logEvent(LocalEventsEventName.UserViewedLocalEventsFeed, {
      action_type: actionType,
      element_name: elementName,
      element_type: elementType,
      screen_name: screenName,
      ...event,
    });

const logCalendarButton = log(Click, Button, LocalEventsElementName.AddToCalendarButton);
const logTicketsButton = log(Click, Button, LocalEventsElementName.GetTicketsButton);
const logDetail = log(Show, Screen);
const logTile = log(Show, Tile);
const logEmptyState = log(Show, EmptyState, LocalEventsElementName.LocalEventsEmptyState);
const logFeed = log(Show, Screen, LocalEventsElementName.LocalEventsFeed);

/** Analytics of what people do with the events of their area. */
export function useLocalEventsAnalytics() {
  const { trackKeywordSearch } = useSearchPerformedAnalytics(
    LocalEventsRoute.LocalEventsSearchFeed,
    FeedContentType.LocalEvents,
  );
  return {
    logCalendarButtonClicked: (screenName: string, event: LocalEventDetailsFragment) =>
      logCalendarButton(screenName, describeEvent(event)),
    logEventDetail: (screenName: string, event: LocalEventDetailsFragment) =>
      logDetail(screenName, describeEvent(event)),
    logEventTileViewed: (screenName: string, event: LocalEventFragment) =>
      logTile(screenName, describeTile(event)),
    logFeedEmptyState: (screenName: string) => logEmptyState(screenName),
    logGetTicketsButtonClicked: (screenName: string, event: LocalEventDetailsFragment) =>
      logTicketsButton(screenName, describeEvent(event)),
    logKeywordSearch: (query?: string) => {
      if (query) trackKeywordSearch(query);
    },
    logUserHasLocalEventFeed,
    logUserViewedLocalEventFeed: (screenName: string) => logFeed(screenName),
  };
}
