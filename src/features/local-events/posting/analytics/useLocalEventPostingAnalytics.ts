import { useRoute } from '@react-navigation/native';
import { useFormikContext } from 'formik';
import { logEvent } from '@/analytics/logEvent';
import { LOCAL_EVENT_POSTING_UI_EVENT } from '@/domain/local-events/localEventsNames';
import type { LocalEventPostFormValues } from '../form/eventPost';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { buildEventPostFlowAnalyticsPayload } from './buildEventPostFlowAnalyticsPayload';
import type { LocalEventPostingAnalyticsElementName } from './localEventPostingNames';

/** Analytics of what people press while they post an event. */
export function useLocalEventPostingAnalytics() {
  const { name: screenName } = useRoute();
  const { values } = useFormikContext<LocalEventPostFormValues>();
  const { draftId } = useLocalEventPostFlow();
  return {
    /** Reports the form's values, with those in `next` that it is about to get. */
    trackButtonClick: (
      elementName: LocalEventPostingAnalyticsElementName,
      next?: Partial<LocalEventPostFormValues>,
      eventId?: string,
    ) =>
      logEvent(
        LOCAL_EVENT_POSTING_UI_EVENT,
        buildEventPostFlowAnalyticsPayload({
          screenName,
          elementName,
          draftId,
          values: { ...values, ...next },
          eventId,
        }),
      ),
  };
}
