import { defineMessages } from 'react-intl';

export const profileImageMessages = defineMessages({
  title: {
    id: 'account-stack.profile-image-select.title',
    defaultMessage: 'Profile photo',
    description: 'Title of the screen',
  },
  photo: {
    id: 'account-stack.profile-image-select.photo',
    defaultMessage: 'Your profile photo',
    description: 'Describes the picture to screen readers',
  },
  change: {
    id: 'account-stack.profile-image-select.change-profile-photo',
    defaultMessage: 'Change your profile photo',
    description: 'Stands between the photo and the buttons',
  },
  take: {
    id: 'account-stack.profile-image-select.take-photo',
    defaultMessage: 'Take a photo',
    description: 'Button that opens the camera',
  },
  select: {
    id: 'account-stack.profile-image-select.select-photo',
    defaultMessage: 'Select a photo',
    description: 'Button that opens the photos of the phone',
  },
  use: {
    id: 'account-stack.profile-image-select.use-photo',
    defaultMessage: 'Use this photo',
    description: 'Button that saves the new photo',
  },
});
