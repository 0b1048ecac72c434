import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { LocalEventPostFormValues } from '../form/eventPost';
import type { LocalEventPostingAnalyticsElementName } from './localEventPostingNames';

interface PostFlowEvent {
  screenName: string;
  elementName: LocalEventPostingAnalyticsElementName;
  draftId: string;
  values: Partial<LocalEventPostFormValues>;
  eventId?: string;
}

const joinIfWhole = (day: string | undefined, time: string | undefined) =>
  day && time ? `${day} ${time}` : undefined;

/** Describes the event that somebody is about to post. */
export function buildEventPostFlowAnalyticsPayload({
  screenName,
  elementName,
  draftId,
  values,
  eventId,
}: PostFlowEvent) {
  const { city, state, zipcode } = values.location ?? {};
  return {
    element_name: elementName,
    element_type: AnalyticsElementType.Button,
    action_type: AnalyticsActionType.Click,
    screen_name: screenName,
    id: eventId,
    draft_id: draftId,
    event_address: city && state && zipcode ? `${city}, ${state} ${zipcode}` : undefined,
    event_age: values.audiences,
    event_category: values.categoryIds?.join(),
    event_cost: values.price,
    event_start_date: joinIfWhole(values.startDate, values.eventStartTime),
    event_end_date: joinIfWhole(values.endDate, values.eventEndTime),
    event_title: values.title,
  };
}
