import { type EventParams, logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useScreen } from '@/kit/native/LDScreenProvider';
import type {
  MicroProfileOption,
  MultiSelectMicroProfileTile,
  SearchMicroProfileTile,
} from '../prompts/microProfileTiles';
import { JobsElementName, JobsEventType, MicroProfilesPromptType, toListParam } from './jobsEvents';

type PromptTile = MultiSelectMicroProfileTile | SearchMicroProfileTile;

const valuesOf = (options: readonly MicroProfileOption[]) => toListParam(options.map(({ value }) => value));

/** Reports the questions between the jobs of a feed, and how people answer them. */
export function usePromptAnalytics() {
  const { screenName } = useScreen();

  function log(tile: PromptTile, feedIndex: number, action: AnalyticsActionType, answer: EventParams = {}) {
    const isMultiSelect = 'options' in tile;
    logEvent(JobsEventType.JobsUIEvent, {
      action_type: action,
      element_name: JobsElementName.MicroProfilesPrompt,
      element_type: AnalyticsElementType.Tile,
      screen_name: screenName,
      title: tile.title,
      feed_index: feedIndex,
      type: isMultiSelect ? MicroProfilesPromptType.MultiSelect : MicroProfilesPromptType.Search,
      available_options: isMultiSelect ? valuesOf(tile.options) : undefined,
      ...answer,
    });
  }

  return {
    trackPromptImpression: (tile: PromptTile, feedIndex: number) =>
      log(tile, feedIndex, AnalyticsActionType.Show),
    trackDismissMicroProfilePromptClick: (tile: PromptTile, feedIndex: number) =>
      log(tile, feedIndex, AnalyticsActionType.Dismiss),
    trackMicroProfileMultiSelectSubmit: (
      tile: MultiSelectMicroProfileTile,
      feedIndex: number,
      selected: readonly MicroProfileOption[],
    ) => {
      const places = selected.map(({ value }) => tile.options.findIndex((option) => option.value === value));
      log(tile, feedIndex, AnalyticsActionType.Submit, {
        selected_options: valuesOf(selected),
        selected_indices: toListParam(places),
      });
    },
    trackMicroProfileSearchSubmit: (tile: SearchMicroProfileTile, feedIndex: number, query: string) =>
      log(tile, feedIndex, AnalyticsActionType.Submit, { query }),
  };
}
