import { useIntl } from 'react-intl';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ExpiredJobState } from '@/kit/features/jobs/ExpiredJobState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDShare } from '@/navigation/LDShare';
import { type JobDetailsParams, JobsRoute } from '@/navigation/routes/jobs';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { useScreenParams } from '@/navigation/useScreenParams';
import { buildJobShareUrl } from './buildJobShareUrl';
import { JobDetailsContent } from './JobDetailsContent';
import { JobDetailsFooter } from './JobDetailsFooter';
import { jobDetailsMessages as messages } from './jobDetails.messages';
import { type JobDetails, useEnrichJobDetailsProps } from './useEnrichJobDetailsProps';

const TEST_ID = 'JobDetailsScreen';

/** One job in full, and the way to apply to it. */
export function JobDetailsScreen() {
  useScreenEvents(JobsRoute.JobDetails);
  const params = useScreenParams(JobsRoute.JobDetails, 'jobId');
  return (
    params && (
      <Screen name={JobsRoute.JobDetails} testId={TEST_ID}>
        <JobPage {...params} />
      </Screen>
    )
  );
}

const centred = { flex: 1, justifyContent: 'center' } as const;

function JobPage(params: JobDetailsParams) {
  const { formatMessage } = useIntl();
  const { navigateToJobsBrowse } = useJobsNavigation();
  const { job, isGone, loading, error, refetch } = useEnrichJobDetailsProps(params);
  const isShown = !isGone && !error;
  return (
    <>
      <ScreenHeader
        gutter
        leftAction={<BackButton onClick={() => LDNavigation.goBack()} />}
        rightAction={isShown && <ShareJobButton job={job} />}
      />
      {isShown && <JobDetailsContent job={job} loading={loading} testId={`${TEST_ID}.Content`} />}
      {isShown && job.applyCTA && (
        <JobDetailsFooter job={job} applyCTA={job.applyCTA} testId={`${TEST_ID}.Apply`} />
      )}
      {isGone && (
        <Box cx={centred}>
          <ExpiredJobState onFindOtherJobs={navigateToJobsBrowse} />
        </Box>
      )}
      {error && (
        <Box cx={centred}>
          <ErrorState
            error={error}
            actions={[{ label: formatMessage(messages.tryAgain), isRetry: true, onPress: () => refetch() }]}
          />
        </Box>
      )}
    </>
  );
}

function ShareJobButton({ job: { jobId, title } }: { job: JobDetails }) {
  const { formatMessage } = useIntl();
  const { trackShareJobClick } = useJobsAnalytics();

  function share() {
    trackShareJobClick(jobId);
    LDShare.share({ title, message: formatMessage(messages.checkOutJob), ...buildJobShareUrl(jobId) });
  }

  return (
    <ActionIcon align="right" aria-label={formatMessage(messages.share)} onClick={share}>
      <ShareIcon color="primary" />
    </ActionIcon>
  );
}
