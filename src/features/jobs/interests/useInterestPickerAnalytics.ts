import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import { JobsElementName, JobsEventType, toListParam } from '@/domain/jobs/analytics/jobsEvents';
import { JobsRoute } from '@/navigation/routes/jobs';

const params = (element: string, type: AnalyticsElementType, action: AnalyticsActionType) =>
  buildUIEventParams(JobsRoute.JobInterestPicker, element, type, action);

const operations = {
  trackInterestPickerImpression: () =>
    logEvent(
      JobsEventType.JobsInterestPickerImpressionEvent,
      params(JobsElementName.InterestPicker, AnalyticsElementType.Screen, AnalyticsActionType.Show),
    ),
  trackInterestPickerSelectionsSubmit: (labels: readonly string[]) =>
    logEvent(JobsEventType.JobsUIEvent, {
      ...params(
        JobsElementName.InterestPickerSubmit,
        AnalyticsElementType.Button,
        AnalyticsActionType.Submit,
      ),
      selected_interests: toListParam(labels),
    }),
  trackInterestPickerSkipClick: () =>
    logEvent(
      JobsEventType.JobsUIEvent,
      params(JobsElementName.InterestPickerSkip, AnalyticsElementType.Button, AnalyticsActionType.Click),
    ),
};

export const useInterestPickerAnalytics = () => operations;
