import { toJobAddress, toJobLabels } from '@/domain/jobs/rows/transformJobTileToFeedJobRowProps';
import { type GetJobQuery, useGetJobQuery } from '@/graphql/generated/jobs';
import type { JobDetailsParams } from '@/navigation/routes/jobs';

export type LoadedJob = NonNullable<GetJobQuery['job']>;

export interface JobDetails extends JobDetailsParams {
  description?: string;
  /** Who brought the job here. */
  jobSource?: string;
  relatedJobs: NonNullable<LoadedJob['relatedJobs']>;
  /** The employer has a business account. */
  verified: boolean;
}

/** What the list knew of a job, under what the server says. An empty field takes nothing away. */
export const enrichJobDetails = (known: JobDetailsParams, job: LoadedJob | undefined): JobDetails => ({
  ...known,
  title: job?.title || known.title,
  labels: job ? toJobLabels(job.pills) : known.labels,
  industry: job?.industry || known.industry,
  datePosted: job?.datePosted || known.datePosted,
  address: job?.address ? toJobAddress(job.address) : known.address,
  imageSrc: job?.image?.url || known.imageSrc,
  employerName: job?.companyName || known.employerName,
  applyCTA:
    job?.apply?.method && job.apply.value
      ? { method: job.apply.method, value: job.apply.value }
      : known.applyCTA,
  jobOwnerId: job?.jobOwnerId ? String(job.jobOwnerId) : known.jobOwnerId,
  provider: job?.provider || known.provider,
  wage: job?.wage?.wageDisplayValue || known.wage,
  description: job?.description ?? undefined,
  jobSource: job?.source ?? known.provider,
  relatedJobs: job?.relatedJobs ?? [],
  verified: job?.jobOwner?.profile?.isBusinessAccount ?? false,
});

export function useEnrichJobDetailsProps(known: JobDetailsParams) {
  const { data, loading, error, refetch } = useGetJobQuery({ variables: { input: { jobId: known.jobId } } });
  return {
    job: enrichJobDetails(known, data?.job ?? undefined),
    /** The job has expired, or never existed. */
    isGone: data !== undefined && !data.job,
    loading,
    error,
    refetch,
  };
}
