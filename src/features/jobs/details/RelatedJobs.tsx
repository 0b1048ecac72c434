import { useIntl } from 'react-intl';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { toJobAddress } from '@/domain/jobs/rows/transformJobTileToFeedJobRowProps';
import type { MinimalJobFragment } from '@/graphql/generated/jobs';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { FeedJobRow } from '@/kit/features/jobs/FeedJobRow';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { jobDetailsMessages as messages } from './jobDetails.messages';

/** Related jobs are rows without label and pay. */
export const transformMinimalJobToFeedJobRowProps = (job: MinimalJobFragment) => ({
  title: job.title ?? '',
  employerName: job.companyName ?? '',
  imageSrc: job.image?.url ?? undefined,
  datePosted: job.datePosted ?? undefined,
  address: toJobAddress(job.address),
});

interface RelatedJobsProps {
  jobs: readonly MinimalJobFragment[];
  originJobId: string;
  /** Where the job on show was opened: what is opened from here counts as opened there. */
  source?: string;
}

/** Jobs like the one on show. Each opens on top of it. */
export function RelatedJobs({ jobs, originJobId, source }: RelatedJobsProps) {
  const { formatMessage } = useIntl();
  const { trackRelatedJobClick } = useJobsAnalytics();
  const { navigateToJobDetails } = useJobsNavigation();
  return (
    <ContentBlock title={formatMessage(messages.relatedJobs)} headingComponent="h2">
      {jobs.map((job, index) => {
        const row = transformMinimalJobToFeedJobRowProps(job);
        return (
          <FeedJobRow
            key={job.jobId}
            {...row}
            onClick={() => {
              trackRelatedJobClick(job.jobId, originJobId, index);
              navigateToJobDetails({ jobId: job.jobId, source, ...row });
            }}
          />
        );
      })}
    </ContentBlock>
  );
}
