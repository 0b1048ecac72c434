import { useIntl } from 'react-intl';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { ReportReasonType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { BusinessBlueFilled } from '@/kit/core/icons/BusinessBlueFilled';
import { Link } from '@/kit/core/Link';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { EmployerLogo } from '@/kit/features/jobs/EmployerLogo';
import { JobDetailHeader } from '@/kit/features/jobs/JobDetailHeader';
import { useReportNavigation } from '@/navigation/useReportNavigation';
import { jobDetailsMessages as messages } from './jobDetails.messages';
import { RelatedJobs } from './RelatedJobs';
import type { JobDetails } from './useEnrichJobDetailsProps';

interface JobDetailsContentProps {
  job: JobDetails;
  loading: boolean;
  testId: string;
}

/** All that an employer says about a job, and what others offer. */
export function JobDetailsContent({ job, loading, testId }: JobDetailsContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackFirstScroll } = useJobsAnalytics();
  const { navigateToSelectReportReason } = useReportNavigation();
  const { jobId, employerName, relatedJobs } = job;
  return (
    <ScreenContent
      gutter
      scrollable
      ScrollViewProps={{
        contentContainerStyle: styles.content,
        onScrollBeginDrag: () => trackFirstScroll(jobId, job.searchSessionId),
      }}
      testId={testId}
    >
      <JobDetailHeader
        title={job.title ?? ''}
        wage={job.wage}
        datePosted={job.datePosted}
        address={job.address}
        industry={job.industry}
        labels={job.labels}
        testId={`${testId}.Header`}
      />
      {employerName && (
        <Box cx={styles.employer} testId={`${testId}.EmployerRow`}>
          <EmployerLogo src={job.imageSrc} size={48} />
          <Text variant="primaryBody1" cx={styles.employerName}>
            {employerName}
          </Text>
          {job.verified && <BusinessBlueFilled titleAccess={formatMessage(messages.verified)} />}
        </Box>
      )}
      {loading ? (
        <Spinner size={SPINNER_SIZE_LARGE} />
      ) : (
        <ContentBlock>
          <Text>{job.description}</Text>
        </ContentBlock>
      )}
      {relatedJobs.length > 0 && <RelatedJobs jobs={relatedJobs} originJobId={jobId} source={job.source} />}
      <Link
        variant="secondaryBody1"
        onClick={() => navigateToSelectReportReason({ id: jobId, reportType: ReportReasonType.Job })}
      >
        {formatMessage(messages.reportJob)}
      </Link>
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(3), paddingVertical: spacing(2) },
  employer: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  employerName: { flexShrink: 1 },
}));
