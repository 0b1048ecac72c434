import { defineMessages } from 'react-intl';

export const imagePickerModalMessages = defineMessages({
  selectPhotos: {
    id: 'ImagePickerModal.selectPhotos',
    defaultMessage: 'Done',
    description: 'Takes over the photos that were chosen in the phone’s library',
  },
  coverPhoto: {
    id: 'ImagePickerModal.coverPhoto',
    defaultMessage: 'Cover photo',
    description: 'In the small empty place of the first photo',
  },
  photo: {
    id: 'ImagePickerModal.photo',
    defaultMessage: 'Image',
    description: 'Names a small photo to screen readers; a press shows it in full',
  },
  cameraCancel: {
    id: 'Camera.cancel',
    defaultMessage: 'Cancel',
    description: 'Leaves the camera without its photos',
  },
  cameraRoll: {
    id: 'Camera.cameraRoll',
    defaultMessage: 'Camera roll',
    description: 'Leads from the camera to the photos of the phone',
  },
  cameraDone: { id: 'Camera.done', defaultMessage: 'Done', description: 'Takes the photos over' },
});
