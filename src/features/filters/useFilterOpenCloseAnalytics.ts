import { useEffect } from 'react';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import {
  type FilterEventData,
  FilterEventNames,
  transformFilterEventDataToAnalyticsParams,
} from '@/domain/filters/analytics/filterEvents';
import { useScreen } from '@/kit/native/LDScreenProvider';

/** Reports when a filter screen comes and goes. */
export function useFilterOpenCloseAnalytics({ filterId, isShortCut }: FilterEventData = {}) {
  const { screenName } = useScreen();
  useEffect(() => {
    const log = (actionType: AnalyticsActionType) =>
      logEvent(FilterEventNames.UI, {
        ...transformFilterEventDataToAnalyticsParams({ filterId, isShortCut }),
        screen_name: screenName,
        action_type: actionType,
      });
    log(AnalyticsActionType.Show);
    return () => log(AnalyticsActionType.Close);
  }, [screenName, filterId, isShortCut]);
}
