import { ownNames, type ValueOf } from '@/analytics/ownNames';

export const JobsEventType = {
  JobsUIEvent: 'jobs_ui_event',
  JobsImpressionEvent: 'jobs_impression',
  JobsInterestPickerImpressionEvent: 'jobs_interest_picker_impression',
  JobsSearchPerformedEvent: 'jobs_search_performed',
  JobsApplyClick: 'jobs_apply_now_click',
} as const;

export const JobsElementName = ownNames(
  'ApplyNow',
  'CategoryEntryPoint',
  'JobsBanner',
  'JobTile',
  'LearnMore',
  'RelatedJob',
  'ShareButton',
  'SaveSearchToggle',
  'HighIntentItem',
  'MicroProfilesPrompt',
  'InterestPicker',
  'InterestPickerSubmit',
  'InterestPickerSkip',
);

/** The kinds of questions that the jobs feed asks. */
export const MicroProfilesPromptType = ownNames('MultiSelect', 'Search');
export type MicroProfilesPromptType = ValueOf<typeof MicroProfilesPromptType>;

const LONGEST_LIST = 99;

/** List parameters: several values in one. */
export const toListParam = (values: readonly (string | number)[]) => values.join(',').slice(0, LONGEST_LIST);
