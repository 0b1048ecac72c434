import { defineMessage, defineMessages } from 'react-intl';

export const imageGalleryMessages = {
  ...defineMessages({
    help: {
      id: 'core.ImageGallery.help',
      defaultMessage:
        'To use the image gallery, navigate to the Next or Previous buttons. Activating those will load the next or previous images. To navigate via Pagination, navigate to the Pagination heading and use the right or left arrow to load a larger image.',
      description: 'Tells screen readers how to go through the pictures',
    },
    close: {
      id: 'core.ImageGallery.close',
      defaultMessage: 'Close',
      description: 'Leaves the pictures',
    },
    pagination: {
      id: 'core.ImageGallery.pagination',
      defaultMessage: 'Pagination',
      description: 'Heading of the small pictures, for screen readers only',
    },
  }),
  title: defineMessage<{ numImages: number }>({
    id: 'core.ImageGallery.title',
    defaultMessage: 'Image Gallery showing {numImages} images',
    description: 'Name of the dialog that shows pictures, for screen readers only',
  }),
  shown: defineMessage<{ currentIndex: number; altMsg: string }>({
    id: 'core.ImageGallery.alt',
    defaultMessage: 'Image {currentIndex}. {altMsg}',
    description: 'Said by screen readers when another picture is shown',
  }),
};
