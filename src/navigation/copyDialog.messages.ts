import { defineMessages } from 'react-intl';

export const copyDialogMessages = defineMessages({
  phoneNumber: {
    id: 'core.useCallPhoneNumber.phoneNumber',
    defaultMessage: 'Phone Number',
    description: 'Title of a number that can be copied, on devices that make no calls',
  },
  emailAddress: {
    id: 'jobs.jobDetails.emailAddress',
    defaultMessage: 'Email address',
    description: 'Title of an address that can be copied, on devices without mail',
  },
  ok: {
    id: 'core.useCallPhoneNumber.ok',
    defaultMessage: 'OK',
    description: 'Closes a text that could have been copied',
  },
  copy: {
    id: 'core.useCallPhoneNumber.copy',
    defaultMessage: 'Copy',
    description: 'Copies the text that is shown',
  },
});
