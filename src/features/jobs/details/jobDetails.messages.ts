import { defineMessage, defineMessages } from 'react-intl';

export const jobDetailsMessages = defineMessages({
  checkOutJob: {
    id: 'jobs.jobDetails.check-out-job',
    defaultMessage: 'Check out this job on Lindora.',
    description: 'Goes along with a shared job',
  },
  share: {
    id: 'jobs.jobDetails.share',
    defaultMessage: 'Share',
    description: 'Screen reader name of the button that shares a job',
  },
  reportJob: {
    id: 'jobs.jobDetails.report-job',
    defaultMessage: 'Report',
    description: 'Link below a job that breaks the rules',
  },
  tryAgain: {
    id: 'jobs.jobDetails.tryAgain',
    defaultMessage: 'Try again',
    description: 'Loads a job again',
  },
  applyToYourFirstJob: {
    id: 'jobs.jobDetails.applyToYourFirstJob',
    defaultMessage: 'Apply to your first job now!',
    description: 'Encourages somebody who hasn’t applied yet',
  },
  relatedJobs: {
    id: 'jobs.jobDetails.relatedJobs',
    defaultMessage: 'Related jobs',
    description: 'Above jobs like the one on show',
  },
  verified: {
    id: 'jobs.jobDetails.verified',
    defaultMessage: 'Business account',
    description: 'Says what the mark beside an employer means',
  },
});

export const applicationSubjectMessage = defineMessage<{
  jobTitle: string;
  jobLocation: string;
  jobZipCode: string;
}>({
  id: 'jobs.useHandleJobApplyClick.subject',
  defaultMessage: 'Lindora Application: {jobTitle} - {jobLocation} {jobZipCode}',
  description: 'Subject of the mail with which somebody applies to a job',
});

export const applicationBodyMessage = defineMessage<{ jobUrl: string }>({
  id: 'jobs.useHandleJobApplyClick.body',
  defaultMessage:
    'Hi, I found your job listing on Lindora and would like to apply.\n\nLindora listing reference:\n{jobUrl}',
  description: 'Text of the mail with which somebody applies to a job',
});
