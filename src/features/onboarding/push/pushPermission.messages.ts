import { defineMessages } from 'react-intl';

export const pushPermissionMessages = defineMessages({
  title: {
    id: 'onboarding.pushPermission.title',
    defaultMessage: 'Never miss a message',
    description: 'Heading of the page that asks to allow notifications after all',
  },
  body: {
    id: 'onboarding.pushPermission.body',
    defaultMessage:
      'Allowing notifications allows us to notify you when you receive messages from buyers and sellers.',
    description: 'Below "Never miss a message"',
  },
  cta: {
    id: 'onboarding.pushPermission.cta',
    defaultMessage: 'Next',
    description: 'Button that leads to the question about notifications',
  },
});
