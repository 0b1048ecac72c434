import { defineMessages } from 'react-intl';

export const fullScreenCameraMessages = defineMessages({
  accessTitle: {
    id: 'CameraPermission.title',
    defaultMessage: 'Allow Lindora camera access to take photos',
    description: 'In the place of the camera, which the app may not use',
  },
  enableAccess: {
    id: 'CameraPermission.button',
    defaultMessage: 'Enable camera access',
    description: 'Button that leads to the settings of the phone',
  },
  openCameraRoll: {
    id: 'FullScreenCameraFooterActions.openCameraRoll',
    defaultMessage: 'Open camera roll',
    description: 'Names the button to the photos of the phone to screen readers',
  },
  takePhoto: {
    id: 'FullScreenCameraFooterActions.takePhoto',
    defaultMessage: 'Take photo',
    description: 'Names the shutter to screen readers',
  },
  clearAll: {
    id: 'FullScreenCameraFooterActions.clearAll',
    defaultMessage: 'Clear all',
    description: 'Button that gives up all photos taken so far',
  },
});
