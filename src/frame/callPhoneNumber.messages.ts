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
});
