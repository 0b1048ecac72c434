import { defineMessage, defineMessages } from 'react-intl';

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

export const skipToText = defineMessage<{ name: string }>({
  id: 'frame.SkipLink.skipTo',
  defaultMessage: 'Skip to “{name}”',
  description: 'For keyboards: passes over a long page to the button or field of that name below it',
});
