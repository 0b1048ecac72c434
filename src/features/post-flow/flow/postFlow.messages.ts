import { defineMessages } from 'react-intl';

export const postFlowMessages = defineMessages({
  editItem: {
    id: 'post-flow.edit-item-page-title',
    defaultMessage: 'Edit item',
    description: 'Title of the first step of changing a listing',
  },
  photoAndTitle: {
    id: 'post-flow.photo-and-title-page-title',
    defaultMessage: 'Post an item',
    description: 'Title of the first step of posting: its photos and its title',
  },
  photo: {
    id: 'post-flow.photo-and-title-page-title-alternate',
    defaultMessage: 'Photo',
    description: 'Name of the first step of posting, below its bar',
  },
  details: {
    id: 'post-flow.details-page-title',
    defaultMessage: 'Details',
    description: 'Title and name of the second step of posting',
  },
  price: {
    id: 'post-flow.price-page-title',
    defaultMessage: 'Price',
    description: 'Title and name of the third step of posting',
  },
  delivery: {
    id: 'post-flow.delivery-page-title',
    defaultMessage: 'Location',
    description: 'Title and name of the fourth step of posting, where the item is',
  },
  deliveryWithShipping: {
    id: 'post-flow.delivery-page-title-shipping-allowed',
    defaultMessage: 'Delivery method',
    description: 'Title of the fourth step of posting, when the item can also be shipped',
  },
  confirmation: {
    id: 'post-flow.confirmation-page-title',
    defaultMessage: 'Finish',
    description: 'Name of the last step of posting',
  },
  post: { id: 'post-flow.post-action', defaultMessage: 'Post', description: 'Button that posts the listing' },
  posting: {
    id: 'post-flow.posting',
    defaultMessage: 'Posting...',
    description: 'Label of the button while the listing is sent',
  },
  save: {
    id: 'post-flow.save-action',
    defaultMessage: 'Save',
    description: 'Button that saves the changes to a listing',
  },
  saving: {
    id: 'post-flow.saving',
    defaultMessage: 'Saving...',
    description: 'Label of the button while the changes are sent',
  },
  discardTitle: {
    id: 'post-flow.discard-edits.title',
    defaultMessage: 'Discard your changes?',
    description: 'Asked when somebody leaves in the middle of changing a listing',
  },
  discardBody: {
    id: 'post-flow.discard-edits.body',
    defaultMessage: 'Your listing will stay as it was.',
    description: 'Explains what happens to the changes',
  },
  discard: {
    id: 'post-flow.discard-edits.affirm-button',
    defaultMessage: 'Discard',
    description: 'Button that gives the changes up',
  },
  uploadFailedTitle: {
    id: 'post-flow.photo-upload-failed-dialog.title',
    defaultMessage: 'Some photos could not be uploaded',
    description: 'Title of a dialog with "Try again"',
  },
  uploadFailedBody: {
    id: 'post-flow.photo-upload-failed-dialog.body',
    defaultMessage: 'Check your connection and try again. Your listing has not been posted yet.',
    description: 'Text of a dialog with "Try again"',
  },
  coverFailed: {
    id: 'post-flow.listing-edit-cover-failure',
    defaultMessage: 'The cover photo of this listing could not be loaded.',
    description: 'Why a listing cannot be changed now',
  },
});
