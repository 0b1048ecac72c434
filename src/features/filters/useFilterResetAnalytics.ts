import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { FilterAnalyticsConstants } from '@/domain/filters/analytics/filterEvents';
import { useScreen } from '@/kit/native/LDScreenProvider';

/** Reports that people take filters back. The title is that of the screen on which they do. */
export function useFilterResetAnalytics({ title }: { title?: string } = {}) {
  const { screenName } = useScreen();
  return {
    trackResetAllFilters: () =>
      logEvent(LDSearchEventType.ResetAllFilters, {
        filter_type: FilterAnalyticsConstants.AllFilters,
        screen_name: screenName,
      }),
    trackResetSingleFilter: () =>
      logEvent(LDSearchEventType.ResetSingleFilter, {
        filter_type: FilterAnalyticsConstants.SingleFilter,
        screen_name: screenName,
        title,
      }),
  };
}
