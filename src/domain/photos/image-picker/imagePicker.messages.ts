import { defineMessage, defineMessages } from 'react-intl';

export const imagePickerMessages = defineMessages({
  mostRecent: {
    id: 'ld-camera-roll.most-recent-album-title',
    defaultMessage: 'Recent photos',
    description: 'Name of the album with the newest photos of the phone',
  },
  moreAlbums: {
    id: 'ld-image-picker-widget.more-albums-btn',
    defaultMessage: 'More albums',
    description: 'Opens the list of the phone’s photo albums',
  },
  cancel: {
    id: 'ld-image-picker-widget.cancel-btn',
    defaultMessage: 'Cancel',
    description: 'Leaves the choice of photos',
  },
  takePhoto: {
    id: 'ld-image-picker-widget.take-photo-btn',
    defaultMessage: 'Take photo',
    description: 'Opens the camera',
  },
  selectAlbum: {
    id: 'PostFlow.ImagePickerAlbumList.title',
    defaultMessage: 'Select album',
    description: 'Title of the list of the phone’s photo albums',
  },
  limited: {
    id: 'permissions.photo_gallery_limited_text',
    defaultMessage: 'Lindora sees only the photos that you’ve chosen.',
    description: 'Why the list of photos is short',
  },
  manage: {
    id: 'permissions.photo_gallery_limited_cta',
    defaultMessage: 'Manage',
    description: 'Lets the person choose which photos the app may see',
  },
  chooseMore: {
    id: 'permissions.photo_gallery_limited_actionsheet_change',
    defaultMessage: 'Choose more photos',
    description: 'Lets the person choose which photos the app may see',
  },
  allowAll: {
    id: 'permissions.photo_gallery_limited_actionsheet_grantfull',
    defaultMessage: 'Allow all photos',
    description: 'Leads to the settings where the app may be allowed to see all photos',
  },
});

export const photoMessage = defineMessage<{ number: number }>({
  id: 'ld-image-picker-widget.photo',
  defaultMessage: 'Photo {number, number}',
  description: 'Names a photo of the phone by its place in the list',
});

export const numberOfPhotosMessage = defineMessage<{ count: number }>({
  id: 'ld-image-picker-widget.number-of-photos',
  defaultMessage: '{count, plural, one {# photo} other {# photos}}',
  description: 'How many photos an album has',
});
