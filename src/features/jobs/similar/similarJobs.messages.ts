import { defineMessages } from 'react-intl';

export const similarJobsMessages = defineMessages({
  title: {
    id: 'jobs.SimilarJobsScreen.title',
    defaultMessage: 'Apply to similar jobs',
    description: 'Above jobs like the one that somebody has just applied to',
  },
  subtitle: {
    id: 'jobs.SimilarJobsScreen.subtitle',
    defaultMessage: 'Applying to more jobs can increase your chances of finding a job',
    description: 'Explains "Apply to similar jobs"',
  },
  noJobs: {
    id: 'jobs.SimilarJobsScreen.noJobs',
    defaultMessage: 'No similar jobs available',
    description: 'In place of similar jobs',
  },
  closeButton: {
    id: 'jobs.SimilarJobsScreen.closeButton',
    defaultMessage: 'Close',
    description: 'Leaves the similar jobs',
  },
});
