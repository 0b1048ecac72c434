import { defineMessages } from 'react-intl';

export const cameraMessages = defineMessages({
  cancel: {
    id: 'camera.cancel-btn',
    defaultMessage: 'Cancel',
    description: 'Leaves the camera without its photos',
  },
  done: { id: 'camera.done-btn', defaultMessage: 'Done', description: 'Takes the photos over' },
  library: {
    id: 'camera.camera-roll',
    defaultMessage: 'Photos',
    description: 'Opens the photos of the phone',
  },
  coverHint: {
    id: 'camera.cover-photo-intruction',
    defaultMessage: 'Your first photo is the cover.',
    description: 'Below the picture of the camera, before the first photo',
  },
  take: {
    id: 'camera.take',
    defaultMessage: 'Take photo',
    description: 'Names the shutter to screen readers',
  },
  flip: {
    id: 'camera.flip',
    defaultMessage: 'Switch camera',
    description: 'Names a button to screen readers',
  },
  flashAuto: { id: 'camera.flash.auto', defaultMessage: 'Flash: automatic', description: 'Names a button' },
  flashOn: { id: 'camera.flash.on', defaultMessage: 'Flash: on', description: 'Names a button' },
  flashOff: { id: 'camera.flash.off', defaultMessage: 'Flash: off', description: 'Names a button' },
  missing: {
    id: 'profile.TakeUserProfilePhotoScreen.noCamera',
    defaultMessage: 'This camera isn’t available.',
    description: 'In place of the picture of the camera, which the device lacks or can’t give',
  },
  unavailable: {
    id: 'camera.failed',
    defaultMessage: 'The photo couldn’t be taken. Please try again.',
    description: 'Appears for a moment',
  },
});
