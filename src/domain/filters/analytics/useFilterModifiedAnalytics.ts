import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { randomUUID } from '@/platform/device/random';
import {
  type FilterEventData,
  FilterEventNames,
  transformFilterEventDataToAnalyticsParams,
} from './filterEvents';

const NOTHING = 'null';

/** Changed search parameters between two searches, as they are now. */
const changesBetween = (before: SearchParamUpdates, after: SearchParamUpdates) =>
  Object.keys({ ...before, ...after })
    .filter((name) => before[name] !== after[name])
    .map((name) => [name.toLowerCase(), after[name] ?? NOTHING]);

/** Filter changes: reports what an apply has changed, and what narrows the feed afterwards. */
export function useFilterModifiedAnalytics() {
  const { screenName } = useScreen();
  return {
    trackFiltersModified: (
      data: FilterEventData | undefined,
      before: SearchParamUpdates,
      after: SearchParamUpdates,
    ) => {
      const changes = changesBetween(before, after);
      if (changes.length === 0) return;
      const base = {
        ...transformFilterEventDataToAnalyticsParams(data),
        screen_name: screenName,
        action_type: AnalyticsActionType.Apply,
        filter_session_id: randomUUID(),
      };
      const set = Object.entries(after).flatMap(([name, value]) =>
        value ? [[name.toLowerCase(), value]] : [],
      );
      logEvent(FilterEventNames.Modified, { ...base, ...Object.fromEntries(changes) });
      logEvent(FilterEventNames.NonDefaults, { ...base, ...Object.fromEntries(set) });
    },
  };
}
