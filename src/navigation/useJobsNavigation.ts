import { openInHomeTab } from './openInHomeTab';
import { CoreRoute } from './routes/core';
import { type JobDetailsParams, JobsRoute, type SimilarJobsParams } from './routes/jobs';
import { useStackNavigation } from './useStackNavigation';

/** The moves between the screens of jobs, and into them. */
export function useJobsNavigation() {
  const { navigate, push, replace } = useStackNavigation();
  return {
    /** Opens a job on top, also of another job. */
    navigateToJobDetails: (params: JobDetailsParams) => push(JobsRoute.JobDetails, params),
    navigateToJobsBrowse: () =>
      openInHomeTab(CoreRoute.HomeTabNavigator, { screen: JobsRoute.Jobs, params: {} }),
    navigateToJobsSearchFeed: (userSearchId: string, params: object = {}) =>
      openInHomeTab(JobsRoute.JobsSearchFeed, { ...params, userSearchId }),
    navigateToJobInterestPicker: () => navigate(JobsRoute.JobInterestPicker, {}),
    replaceWithSimilarJobs: (params: SimilarJobsParams) => replace(JobsRoute.SimilarJobs, params),
  };
}
