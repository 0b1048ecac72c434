import { defineMessages } from 'react-intl';

/** Primer texts: why the app asks, before the phone's own question. */
export const primerMessages = defineMessages({
  cameraTitle: {
    id: 'permissions.camera_title',
    defaultMessage: 'Take photos with Lindora',
    description: 'Title of the dialog before the phone asks for the camera',
  },
  cameraPrompt: {
    id: 'permissions.camera_prompt',
    defaultMessage: 'Allow the camera to take photos of what you sell. Your phone will ask you next.',
    description: 'Why the app needs the camera',
  },
  photosTitle: {
    id: 'permissions.photos_title',
    defaultMessage: 'Choose from your photos',
    description: 'Title of the dialog before the phone asks for the photo library',
  },
  photosPrompt: {
    id: 'permissions.photos_prompt',
    defaultMessage:
      'Allow your photos to add them to your listings and messages. We only use the ones you choose.',
    description: 'Why the app needs the photo library',
  },
  locationTitle: {
    id: 'permissions.location_title',
    defaultMessage: 'See what’s near you',
    description: 'Title of the dialog before the phone asks for the position, for a search',
  },
  locationPrompt: {
    id: 'permissions.location_prompt',
    defaultMessage: 'Allow your location to find items close to you, without typing a ZIP code.',
    description: 'Why the app needs the position for a search',
  },
  locationPostTitle: {
    id: 'permissions.location_post_title',
    defaultMessage: 'Reach buyers near you',
    description: 'Title of the dialog before the phone asks for the position, for a listing',
  },
  locationPostPrompt: {
    id: 'permissions.location_post_prompt',
    defaultMessage: 'Allow your location to show your item to people close by. They see only the area.',
    description: 'Why the app needs the position for a listing',
  },
  locationMeetupTitle: {
    id: 'permissions.location_meetup_title',
    defaultMessage: 'Find a place to meet',
    description: 'Title of the dialog before the phone asks for the position, for a meet-up spot',
  },
  locationMeetupPrompt: {
    id: 'permissions.location_meetup_prompt',
    defaultMessage: 'Allow your location to see meet-up spots close to you.',
    description: 'Why the app needs the position for a meet-up spot',
  },
  notificationsTitle: {
    id: 'permissions.notification_title',
    defaultMessage: 'Never miss a reply',
    description: 'Title of the dialog before the phone asks for notifications',
  },
  notificationsPrompt: {
    id: 'permissions.notification_prompt',
    defaultMessage: 'Allow notifications to know at once when somebody writes to you.',
    description: 'Why the app wants to send notifications',
  },
  notificationsAffirm: {
    id: 'permissions.enable_notification_affirm',
    defaultMessage: 'Turn on notifications',
    description: 'Button that allows notifications',
  },
});

/** Settings texts: what to do once the phone no longer asks. */
export const settingsMessages = defineMessages({
  cameraTitle: {
    id: 'permissions.camera_blocked_title',
    defaultMessage: 'The camera is turned off',
    description: 'Title of the dialog for somebody who refused the camera for good',
  },
  cameraPrompt: {
    id: 'permissions.camera_blocked_prompt',
    defaultMessage: 'To take photos, allow Lindora the camera in your phone’s settings.',
    description: 'How the camera can be allowed after all',
  },
  photosTitle: {
    id: 'permissions.photo_gallery_title',
    defaultMessage: 'Allow all your photos',
    description: 'Title of the dialog for somebody who refused the photo library, whole or in part',
  },
  photosPrompt: {
    id: 'permissions.photo_gallery_prompt',
    defaultMessage: 'To choose from all your photos, allow Lindora to see them in your phone’s settings.',
    description: 'How the photo library can be allowed after all',
  },
  locationTitle: {
    id: 'permissions.location_blocked_title',
    defaultMessage: 'Your location is turned off',
    description: 'Title of the dialog for somebody who refused the position for good',
  },
  locationPrompt: {
    id: 'permissions.location_blocked_prompt',
    defaultMessage: 'To use it, allow Lindora your location in your phone’s settings.',
    description: 'How the position can be allowed after all',
  },
  notificationsTitle: {
    id: 'permissions.notification_blocked_title',
    defaultMessage: 'Notifications are turned off',
    description: 'Title of the dialog for somebody who refused notifications for good',
  },
  notificationsPrompt: {
    id: 'permissions.notification_blocked_prompt',
    defaultMessage: 'To know at once when somebody writes to you, turn them on in your phone’s settings.',
    description: 'How notifications can be allowed after all',
  },
  openSettings: {
    id: 'permissions.update-in-settings',
    defaultMessage: 'Open settings',
    description: 'Button that opens the phone’s settings of the app',
  },
});

export const preciseLocationMessages = defineMessages({
  title: {
    id: 'permissions.ask_precise_modal.title',
    defaultMessage: 'Your location is approximate',
    description: 'Title of the question to somebody who shares only roughly where they are',
  },
  text: {
    id: 'permissions.ask_precise_modal.text',
    defaultMessage: 'Turn on Precise Location in your phone’s settings to find your place exactly.',
    description: 'How the position becomes exact',
  },
  settings: {
    id: 'permissions.settings',
    defaultMessage: 'Settings',
    description: 'Button that opens the phone’s settings of the app',
  },
});

export const unavailableMessages = defineMessages({
  title: {
    id: 'permissions.unavailable_title',
    defaultMessage: 'Not available on this phone',
    description: 'Title of the notice that the phone lacks what was asked for, such as a camera',
  },
  message: {
    id: 'permissions.unavailable_message',
    defaultMessage: 'This phone doesn’t offer what’s needed here, or doesn’t let apps use it.',
    description: 'Notice that the phone lacks what was asked for, such as a camera',
  },
});
