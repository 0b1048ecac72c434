import { defineMessage, defineMessages } from 'react-intl';

export const callMessage = defineMessage<{ phoneNumber: string }>({
  id: 'core.useCallPhoneNumber.call',
  defaultMessage: 'Call {phoneNumber}',
  description: 'Calls the number that it names',
});

export const callPhoneNumberMessages = defineMessages({
  cancel: {
    id: 'core.useCallPhoneNumber.cancel',
    defaultMessage: 'Cancel',
    description: 'Closes the question without a call',
  },
  phoneNumber: {
    id: 'core.useCallPhoneNumber.phoneNumber',
    defaultMessage: 'Phone Number',
    description: 'Title of a number that can be copied, on devices that make no calls',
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
