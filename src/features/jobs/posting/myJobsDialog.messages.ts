import { defineMessages } from 'react-intl';

export const myJobsDialogMessages = defineMessages({
  title: {
    id: 'jobs.MyJobsDialog.myJobsTitle',
    defaultMessage: 'Open in Browser?',
    description: 'Asked before the employer’s jobs open on the website',
  },
  body: {
    id: 'jobs.MyJobsDialog.myJobsBody',
    defaultMessage: 'This feature is not available in-app. Login to Web to manage your jobs',
    description: 'Asked before the employer’s jobs open on the website',
  },
  continue: {
    id: 'jobs.MyJobsDialog.continue',
    defaultMessage: 'Continue',
    description: 'Opens the website',
  },
  cancel: {
    id: 'jobs.MyJobsDialog.cancel',
    defaultMessage: 'Cancel',
    description: 'Stays in the app',
  },
});
