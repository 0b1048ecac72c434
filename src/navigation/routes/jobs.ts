import type { JobApplyMethod } from '@/graphql/generated/schema';
import { route } from './route';

export interface JobLabel {
  text: string;
  type: 'regular' | 'attention';
}

export interface JobAddress {
  city?: string;
  state?: string;
  postalCode?: string;
}

/** How people apply: an e-mail address, a phone number or the address of the employer's page. */
export interface JobApplyCTA {
  method: JobApplyMethod;
  value: string;
}

/** What is known of a job before it has been loaded. Links hold its id alone. */
export interface JobDetailsParams {
  jobId: string;
  title?: string;
  labels?: readonly JobLabel[];
  industry?: string;
  datePosted?: string;
  address?: JobAddress;
  imageSrc?: string;
  employerName?: string;
  applyCTA?: JobApplyCTA;
  jobOwnerId?: string;
  provider?: string;
  wage?: string;
  /** The screen from which the job was opened. */
  source?: string;
  searchSessionId?: string;
  fromFeed?: boolean;
}

export interface SimilarJobsParams {
  /** The job that somebody has just applied to. */
  jobId: string;
  jobTitle: string;
  discipline?: string;
  vertical: string;
}

export const JobsRoute = {
  Jobs: 'Jobs',
  JobsSearchFeed: 'JobsSearchFeed',
  JobDetails: route<JobDetailsParams>('/job-details'),
  JobInterestPicker: 'JobsInterestPicker',
  SimilarJobs: route<SimilarJobsParams>('SimilarJobs'),
} as const;

export const JobsActionPath = {
  Jobs: 'jobs',
  JobsSearchFeed: 'jobsfeed',
  JobDetails: '/job/detail/:jobId',
} as const;

/** The flow in which employers post a job, and its screens. */
export const JobPostingRoute = {
  JobPostingStack: 'JobPostingStack',
  PostJobOverview: 'PostJobOverview',
  PostJobValueProps: 'PostJobValueProps',
  PostJobSuccess: 'PostJobSuccess',
  PostJobPurchase: 'PostJobPurchase',
} as const;

export type JobPostingScreen = Exclude<keyof typeof JobPostingRoute, 'JobPostingStack'>;
