import type { JobDetailsParams } from '@/navigation/routes/jobs';
import { type TileJob, toJobAddress, toJobLabels } from './transformJobTileToFeedJobRowProps';

/** What the page of a job shows before it has loaded. */
export const transformJobTileToJobDetailsProps = (job: TileJob): JobDetailsParams => ({
  jobId: job.jobId,
  title: job.title ?? undefined,
  labels: toJobLabels(job.pills),
  industry: job.industry ?? undefined,
  datePosted: job.datePosted ?? undefined,
  address: toJobAddress(job.address),
  imageSrc: job.image?.url ?? undefined,
  employerName: job.companyName ?? undefined,
  applyCTA:
    job.apply?.method && job.apply.value ? { method: job.apply.method, value: job.apply.value } : undefined,
  jobOwnerId: job.jobOwnerId ? String(job.jobOwnerId) : undefined,
  provider: job.provider ?? undefined,
  wage: job.wageDisplayValue ?? undefined,
});
