import { defineMessages } from 'react-intl';

export const promptMessages = defineMessages({
  close: {
    id: 'MicroProfileFormRowContainer.close',
    defaultMessage: 'Close',
    description: 'Takes a question out of the jobs feed for good',
  },
});
