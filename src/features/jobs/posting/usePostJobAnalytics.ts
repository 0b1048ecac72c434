import { logAppsflyerEvent } from '@/analytics/appsflyer';
import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { ownNames } from '@/analytics/ownNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import { JobPostingRoute } from '@/navigation/routes/jobs';

const JobPostingEventType = {
  JobPostUIEvent: 'jobs_postflow_ui_event',
  JobPostFlowCompleted: 'jobs_postflow_completed',
  JobPostPurchase: 'jobs_post_purchase',
} as const;

const JobPostingElementName = ownNames('PostAJob', 'JobPostStarted', 'Next', 'ConfirmPurchase');

const HOME = 'UnifiedHome';

interface PostedJob {
  title: string;
  jobId: string;
  companyName: string;
  category: string;
  postCode: string;
  expirationDate: string;
}

const click = (screenName: string, elementName: string) =>
  buildClickEventParams(screenName, elementName, AnalyticsElementType.Button);

const operations = {
  trackPostAJobClick: () =>
    logEvent(JobPostingEventType.JobPostUIEvent, click(HOME, JobPostingElementName.PostAJob)),
  trackJobPostStartedBrazeEvent: () =>
    logBrazeEvent(JobPostingEventType.JobPostUIEvent, click(HOME, JobPostingElementName.JobPostStarted)),
  trackJobPostingNextButtonPressed: () =>
    logEvent(
      JobPostingEventType.JobPostUIEvent,
      click(JobPostingRoute.PostJobOverview, JobPostingElementName.Next),
    ),
  trackConfirmJobPurchaseEvent: () =>
    logEvent(
      JobPostingEventType.JobPostUIEvent,
      click(JobPostingRoute.PostJobPurchase, JobPostingElementName.ConfirmPurchase),
    ),
  trackJobPostFlowCompleted: (job: PostedJob) => {
    const params = {
      job_title: job.title,
      job_id: job.jobId,
      company_name: job.companyName,
      job_category: job.category,
      job_posting_location: job.postCode,
      job_expiration_date: job.expirationDate,
    };
    logBrazeEvent(JobPostingEventType.JobPostFlowCompleted, params);
    logAppsflyerEvent(JobPostingEventType.JobPostPurchase, params);
  },
};

/** Reports how far employers come with a post. */
export const usePostJobAnalytics = () => operations;
