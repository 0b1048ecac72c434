import { defineMessages } from 'react-intl';

export const PostJobValuePropsMessages = defineMessages({
  nextButton: {
    id: 'jobs.PostJobValueProps.nextButton',
    defaultMessage: 'Next',
    description: 'Leads from the reasons to post a job to the form',
  },
});
