import { AnalyticsElementType } from '@/analytics/uiEvent';
import type { FeedContentType } from '@/config/FeedContentType';

export const FilterEventNames = {
  UI: 'filter_ui_event',
  Modified: 'filter_modified_event',
  NonDefaults: 'filter_non_defaults_event',
} as const;

export const FilterAnalyticsConstants = {
  AllFilters: 'all_filters',
  SingleFilter: 'single_filter',
} as const;

export interface FilterEventData {
  filterId?: string;
  /** Shortcuts: the screen was opened from the feed, not from the list of all filters. */
  isShortCut?: boolean;
  feedContentType?: FeedContentType;
}

export const transformFilterEventDataToAnalyticsParams = ({
  filterId,
  isShortCut,
}: FilterEventData = {}) => ({
  element_name: filterId ?? FilterAnalyticsConstants.AllFilters,
  element_type: isShortCut ? AnalyticsElementType.Modal : AnalyticsElementType.Screen,
});
