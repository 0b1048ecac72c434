import { logEvent } from '@/analytics/logEvent';
import { messageOf } from '@/data/errors/messageOf';
import { LOCAL_EVENT_POSTING_UI_EVENT } from '@/domain/local-events/localEventsNames';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import type { LocalEventPostFormValues } from '../form/eventPost';
import { buildEventPostFlowAnalyticsPayload } from './buildEventPostFlowAnalyticsPayload';
import { LocalEventPostingAnalyticsElementName as Element } from './localEventPostingNames';

const screenName = LocalEventPostingRoute.PostLocalEvent;

const operations = {
  trackEventPostSuccess: (values: LocalEventPostFormValues, draftId: string, eventId: string) =>
    logEvent(
      LOCAL_EVENT_POSTING_UI_EVENT,
      buildEventPostFlowAnalyticsPayload({
        screenName,
        elementName: Element.EventPostSuccess,
        draftId,
        values,
        eventId,
      }),
    ),
  trackEventPostFailure: (values: LocalEventPostFormValues, draftId: string, error: unknown) =>
    logEvent(LOCAL_EVENT_POSTING_UI_EVENT, {
      ...buildEventPostFlowAnalyticsPayload({
        screenName,
        elementName: Element.EventPostFailure,
        draftId,
        values,
      }),
      error_message: messageOf(error),
    }),
};

/** How the posting of an event has ended. */
export const useLocalEventPostActionAnalytics = () => operations;
