import { defineMessage } from 'react-intl';

export const callMessage = defineMessage<{ phoneNumber: string }>({
  id: 'profile.ProfileContactButton.call',
  defaultMessage: 'Call +1 {phoneNumber}',
  description: 'Calls the phone number',
});

export const cancelMessage = defineMessage({
  id: 'profile.ProfileContactButton.cancel',
  defaultMessage: 'Cancel',
  description: 'Closes the sheet with a phone number',
});
