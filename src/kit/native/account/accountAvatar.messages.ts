import { defineMessage } from 'react-intl';

export const viewProfileImageMessage = defineMessage({
  id: 'accountAvatarButton.accessibilityLabel',
  defaultMessage: 'Navigate to view your profile image',
  description: 'Name of the person’s own picture, which opens it in full size',
});

export const changeProfileImageMessage = defineMessage({
  id: 'accountAvatarButton.changeImage',
  defaultMessage: 'Change your profile image',
  description: 'Name of the person’s own picture on the account tab, which lets them choose another',
});
