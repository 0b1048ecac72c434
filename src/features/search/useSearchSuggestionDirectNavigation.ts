import { useStatsigClient } from '@/config/experiments/useExperiment';

const EXPERIMENT = 'disc_active_search_vertical_experience';

/** Whether a press on another vertical's tab leads to its home page instead of its suggestions. */
export function useSearchSuggestionDirectNavigation() {
  const { getExperiment } = useStatsigClient();
  return {
    shouldNavigateDirectlyToFeed: getExperiment(EXPERIMENT, { disableExposureLog: true }).get(
      'new_active_search_exp',
    ),
    // Reading the experiment is what counts the person in.
    trackExposure: () => {
      getExperiment(EXPERIMENT);
    },
  };
}
