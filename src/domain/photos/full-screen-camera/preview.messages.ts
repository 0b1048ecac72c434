import { defineMessages } from 'react-intl';

export const previewMessages = defineMessages({
  thumbnail: {
    id: 'PreviewListItem.thumbnail',
    defaultMessage: 'Thumbnail',
    description: 'Names a small photo, which opens a menu, to screen readers',
  },
  setAsCover: {
    id: 'PreviewListItem.setAsCoverPhoto',
    defaultMessage: 'Set as cover photo',
    description: 'Puts a photo of a new listing first',
  },
  preview: {
    id: 'PreviewListItem.preview',
    defaultMessage: 'Preview',
    description: 'Shows a photo on the whole screen',
  },
  remove: {
    id: 'PreviewListItem.delete',
    defaultMessage: 'Delete',
    description: 'Takes a photo out of a new listing',
  },
  cancel: {
    id: 'PreviewListItem.Delete',
    defaultMessage: 'Cancel',
    description: 'Closes the menu of a photo',
  },
});
