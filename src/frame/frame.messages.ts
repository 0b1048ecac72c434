import { defineMessages } from 'react-intl';

export const frameMessages = defineMessages({
  notAvailableTitle: {
    id: 'frame.NotAvailableScreen.title',
    defaultMessage: 'Not available yet',
    description: 'Shown in place of a part of the app that this version lacks',
  },
  notAvailableText: {
    id: 'frame.NotAvailableScreen.text',
    defaultMessage: 'This part of Lindora comes later.',
    description: 'Explains why there is nothing to see',
  },
});
