export const JobsRoute = {
  Jobs: 'Jobs',
  JobsSearchFeed: 'JobsSearchFeed',
  JobDetails: '/job-details',
  JobInterestPicker: 'JobsInterestPicker',
  SimilarJobs: 'SimilarJobs',
} as const;

export const JobsActionPath = {
  Jobs: 'jobs',
  JobsSearchFeed: 'jobsfeed',
  JobDetails: '/job/detail/:jobId',
} as const;
