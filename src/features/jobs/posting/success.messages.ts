import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const postJobSuccessMessages = defineMessages({
  title: {
    id: 'JobPosting.PostJobSuccess.title',
    defaultMessage: 'Success',
    description: 'After a job has been bought',
  },
  seeMyJobsButton: {
    id: 'jobs.PostJobSuccess.seeMyJobsButton',
    defaultMessage: 'See my jobs',
    description: 'Opens the employer’s jobs on the website',
  },
});

export const successContentMessage = defineMessage<{ linkContact: MessageTag }>({
  id: 'JobPosting.PostJobSuccess.content',
  defaultMessage:
    'Your job listing is being reviewed to ensure it complies with our guidelines, which may take up to a day. Your 30 days will only start once it goes live. \n \n If you are interested in bulk posting or volume pricing <linkContact>contact us here</linkContact>',
  description: 'After a job has been bought',
});
