import { defineMessages } from 'react-intl';

export const changeProfilePhotoMessages = defineMessages({
  changePhoto: {
    id: 'profile.ChangeUserProfilePhotoScreen.changePhoto',
    defaultMessage: 'Change photo',
    description: 'Title of the screen',
  },
  changeProfilePhoto: {
    id: 'profile.ChangeUserProfilePhotoScreen.changeProfilePhoto',
    defaultMessage: 'Change profile photo',
    description: 'Stands below the photo, unless the flow before says what the photo is for',
  },
  selectPhoto: {
    id: 'profile.ChangeUserProfilePhotoScreen.selectPhoto',
    defaultMessage: 'Select photo',
    description: 'Button that opens the photos of the phone',
  },
  usePhoto: {
    id: 'profile.ChangeUserProfilePhotoScreen.usePhoto',
    defaultMessage: 'Use photo',
    description: 'Button that saves the new photo',
  },
  failedToUpdateProfilePhoto: {
    id: 'profile.ChangeUserProfilePhotoScreen.failedToUpdateProfilePhoto',
    defaultMessage: 'Failed to update profile photo',
    description: 'Toast after a photo that could not be saved',
  },
  cancel: {
    id: 'profile.TakeUserProfilePhotoScreen.cancel',
    defaultMessage: 'Cancel',
    description: 'Leaves the camera without a photo',
  },
});
