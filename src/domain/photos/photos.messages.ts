import { defineMessage } from 'react-intl';

export const notSentMessages = {
  one: defineMessage({
    id: 'photos.notSent.one',
    defaultMessage: 'Your photo couldn’t be sent',
    description: 'Title of the error when the only photo couldn’t be uploaded',
  }),
  some: defineMessage<{ count: number; numbers: string }>({
    id: 'photos.notSent.some',
    defaultMessage:
      '{count, plural, one {Photo {numbers} couldn’t be sent} other {Photos {numbers} couldn’t be sent}}',
    description:
      'Title of the error when some photos couldn’t be uploaded, such as "Photos 3, 7 couldn’t be sent"',
  }),
  advice: defineMessage({
    id: 'photos.notSent.advice',
    defaultMessage: 'Check your connection and try again.',
    description: 'What to do when photos couldn’t be uploaded',
  }),
};
