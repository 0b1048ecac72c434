import { defineMessages } from 'react-intl';

export const jobPostingActionsMessages = defineMessages({
  postAJob: {
    id: 'JobPosting.JobPostingActionsRow.postAJob',
    defaultMessage: 'Post a job',
    description: 'Begins a new job post',
  },
  myJobs: {
    id: 'JobPosting.JobPostingActionsRow.myJobs',
    defaultMessage: 'My Jobs',
    description: 'Leads employers to the jobs that they have posted',
  },
});
