import { defineMessage, defineMessages } from 'react-intl';

export const interestsMessages = defineMessages({
  title: {
    id: 'jobs.JobInterestPickerScreen.title',
    defaultMessage: 'Find your next job',
    description: 'Above kinds of work to choose from',
  },
  apply: {
    id: 'jobs.JobInterestPickerScreen.apply',
    defaultMessage: 'Apply',
    description: 'Keeps the chosen kinds of work',
  },
  skip: {
    id: 'jobs.JobInterestPickerScreen.skip',
    defaultMessage: 'Skip',
    description: 'Leaves without choosing kinds of work',
  },
});

export const interestsSubtitleMessage = defineMessage<{ maximumNumberOfSelections: number }>({
  id: 'jobs.JobInterestPickerScreen.subtitle',
  defaultMessage:
    'Personalize your feed by selecting up to {maximumNumberOfSelections} categories relevant to you.',
  description: 'Explains what the kinds of work are chosen for',
});
