import { useExperiment, useManuallyLogExposureEffect, useStatsigClient } from './useExperiment';

export const useIsJobsApplyFeedImprovementEnabledV2 = () => ({
  isJobsApplyFeedImprovementV2NoLogoEnabled: useExperiment('gext-jobs-apply-feed-improvement-v2').get(
    'noLogo',
  ),
});

export const useIsJobsApplyFeedImprovementEnabledV3 = () => ({
  isJobsApplyFeedImprovementV3Enabled: useExperiment('gext-jobs-apply-feed-improvement-v3').get('enabled'),
});

export const useIsJobsApplyFeedImprovementEnabledV4 = () => {
  const { noPostedDate, noEmployerRow } = useExperiment('gext-jobs-apply-feed-improvement-v4').value;
  return {
    isJobsApplyFeedImprovementV4NoDateEnabled: noPostedDate,
    isJobsApplyFeedImprovementV4NoEmployerRowEnabled: noEmployerRow,
  };
};

export const useIsJobsApplyFeedImprovementEnabledV5 = () => ({
  isJobsApplyFeedImprovementV5Enabled: useExperiment('gext-jobs-apply-feed-improvement-v5').get('enabled'),
});

/** The new filters button of jobs: only people who see a feed of jobs take part in the experiment. */
export const useIsJobsNewFiltersButtonEnabled = (isJobsFeed: boolean) => ({
  isJobsNewFiltersButtonEnabled: useManuallyLogExposureEffect(
    isJobsFeed,
    'gext_new_jobs_filter_flag',
  ).config.get('enable_new_filters'),
});

/** Bars that stay while a feed of jobs scrolls. Only people who see such a feed take part. */
export const useIsJobsScrollAwayNavigation = (isJobsFeedShown: boolean) => {
  const { HIBPinned, HIBUnpinned } = useManuallyLogExposureEffect(
    isJobsFeedShown,
    'gext-jobs-scroll-away-navigation',
  ).config.value;
  return { isJobsHIBPinnedEnabled: HIBPinned, isFullScrollEnabled: HIBUnpinned };
};

const INTEREST_PICKER = 'gext-jobs-category-interest-picker';

export function useJobsInterestPickerExperiment() {
  const { getExperiment } = useStatsigClient();
  const { enabled, maximumNumberOfSelections, categoriesList } = getExperiment(INTEREST_PICKER, {
    disableExposureLog: true,
  }).value;
  return {
    /** Counts the person in: to be asked when the picker could open. */
    getInterestPickerEnabled: () => {
      getExperiment(INTEREST_PICKER);
      return enabled;
    },
    maximumNumberOfSelections,
    interestPickerCategories: categoriesList,
  };
}
