import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';
import { JobApplyMethod } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OpenURL } from '@/navigation/OpenURL';
import { type JobApplyCTA, JobsRoute } from '@/navigation/routes/jobs';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { buildJobShareUrl } from './buildJobShareUrl';
import {
  applicationBodyMessage,
  applicationSubjectMessage,
  jobDetailsMessages as messages,
} from './jobDetails.messages';
import type { JobDetails } from './useEnrichJobDetailsProps';

/** Tells the employer where the applicant comes from. */
export const addSourceParamToUrl = (url: string) =>
  LDUrlUtilities.appendQueryParams(url, { source_id: 'mobile' });

const findDiscipline = (industry: string | undefined) =>
  Object.values(JobsCategoryMap).find((discipline) => discipline?.label === industry)?.id;

/** Applies to a job in the employer's way: by mail, by phone or on a page of theirs. */
export function useHandleJobApplyClick(job: JobDetails) {
  const { formatMessage } = useIntl();
  const { trackApplyClick } = useJobsAnalytics();
  const { showCallDialog } = useCallPhoneNumber();
  const { navigateToWebView } = useWebViewNavigation();
  const { replaceWithSimilarJobs } = useJobsNavigation();
  const offersSimilarJobs = useExperiment('gext-similar-jobs-screen').get('enabled');
  const { jobId, title = '', address = {}, industry } = job;

  async function applyByEmail(employer: string) {
    await OpenURL.openEmail(employer, {
      subject: formatMessage(applicationSubjectMessage, {
        jobTitle: title,
        jobLocation: [address.city, address.state].filter(Boolean).join(', '),
        jobZipCode: address.postalCode ?? '',
      }),
      body: formatMessage(applicationBodyMessage, { jobUrl: buildJobShareUrl(jobId).desktopUrl }),
    });
  }

  function applyOnWebsite(page: string) {
    const similar = { jobId, vertical: 'JOBS', jobTitle: title, discipline: findDiscipline(industry) };
    // Similar jobs aren't offered to people who come from them: their list lies below this page already.
    const leadsOn = offersSimilarJobs && job.source !== JobsRoute.SimilarJobs;
    navigateToWebView({
      url: addSourceParamToUrl(page),
      hasNavigationButtons: true,
      hasReloadButton: true,
      shareContent: { title, message: formatMessage(messages.checkOutJob), ...buildJobShareUrl(jobId) },
      ...(leadsOn && {
        // Closing and opening are two moves: a browser would take both at once for a way back to the list.
        onClose: () =>
          LDNavigation.goBack(() => LDNavigation.performWhenAvailable(() => replaceWithSimilarJobs(similar))),
      }),
    });
  }

  const ways: Record<JobApplyMethod, (value: string) => unknown> = {
    [JobApplyMethod.Email]: applyByEmail,
    [JobApplyMethod.Phone]: showCallDialog,
    [JobApplyMethod.Website]: applyOnWebsite,
  };

  return {
    handleApplyClick: async ({ method, value }: JobApplyCTA) => {
      trackApplyClick({
        jobId,
        applyMethod: method,
        searchId: job.searchSessionId,
        screenName: JobsRoute.JobDetails,
        jobOwnerId: job.jobOwnerId,
        jobCategory: industry,
        jobSource: job.jobSource,
      });
      await ways[method]?.(value);
    },
  };
}
