import { defineMessage, defineMessages } from 'react-intl';

export const itemDetailMessages = defineMessages({
  back: {
    id: 'item-detail.ItemDetailScreenHeader.backLabel',
    defaultMessage: 'Back',
    description: 'Back button accessibility label',
  },
  share: {
    id: 'item-detail.ItemDetailScreenHeader.shareLabel',
    defaultMessage: 'Share',
    description: 'Share button accessibility label',
  },
  saveToFavorites: {
    id: 'item-detail.ItemDetailScreenHeader.saveLabel',
    defaultMessage: 'Save to favorites',
    description: 'Save button accessibility label',
  },
  retry: {
    id: 'item-detail.ItemDetailErrorContent.retry',
    defaultMessage: 'Retry',
    description: 'Loads an item again that could not be loaded',
  },
  details: {
    id: 'item-detail.ItemDetailDetails.title',
    defaultMessage: 'Details',
    description: 'Heading of the facts that a seller has given, such as brand and size',
  },
  description: {
    id: 'item-detail.ItemDetailDescription.title',
    defaultMessage: 'Description',
    description: 'Heading of what the seller has written',
  },
  approximatePlace: {
    id: 'item-detail.ItemDetailMap.disclaimer',
    defaultMessage: 'The map shows the neighborhood, not the exact place.',
    description: 'Below the map of an item',
  },
  openMap: {
    id: 'item-detail.ItemDetailMap.open',
    defaultMessage: 'Open the map',
    description: 'What a screen reader says of the small map, which leads to one on the whole screen',
  },
  loading: {
    id: 'item-detail.ItemDetailLoading.label',
    defaultMessage: 'Loading',
    description: 'What a screen reader says while an item loads',
  },
  ask: {
    id: 'item-detail.AskButton.label',
    defaultMessage: 'Ask',
    description: 'Opens the conversation with the seller',
  },
  makeOffer: {
    id: 'item-detail.MakeOfferButton.label',
    defaultMessage: 'Make offer',
    description: 'Opens the screen on which a buyer names a price',
  },
  changeOffer: {
    id: 'item-detail.MakeOfferButton.changeLabel',
    defaultMessage: 'Change offer',
    description: 'Opens the same screen while the seller hasn’t answered the offer made there',
  },
  buyNow: {
    id: 'item-detail.BuyNowButton.label',
    defaultMessage: 'Buy now',
    description: 'Opens the checkout for an item that is shipped',
  },
  chat: {
    id: 'item-detail.ChatButton.label',
    defaultMessage: 'Chat',
    description: 'Opens the conversation with a seller who can be called too',
  },
  callForInfo: {
    id: 'item-detail.ClickToCallButton.label',
    defaultMessage: 'Call for quick info',
    description: 'Calls a seller who takes calls',
  },
  removedTitle: {
    id: 'item-detail.useShowRemovedItemErrorDialog.title',
    defaultMessage: 'Item removed',
    description: 'Title of the dialog over an item that is gone',
  },
  removed: {
    id: 'item-detail.useShowRemovedItemErrorDialog.message',
    defaultMessage: 'This item has been removed from the Lindora marketplace.',
    description: 'Why an item that is gone can’t be asked for',
  },
  manageOwnItem: {
    id: 'item-detail.ManageOwnItemButton.label',
    defaultMessage: 'Manage this item',
    description: 'Leads sellers to where they edit, promote or sell the item; in place of “Make offer”',
  },
  sold: {
    id: 'item-detail.ItemDetailBottomBar.sold',
    defaultMessage: 'This item has been sold',
    description: 'In place of the button with which people ask for the item',
  },
  unlisted: {
    id: 'item-detail.ItemDetailBottomBar.unlisted',
    defaultMessage: 'This item isn’t for sale at the moment',
    description: 'In place of the button with which people ask for the item',
  },
});

export const photoMessage = defineMessage<{ position: number; count: number }>({
  id: 'item-detail.ItemDetailGallery.photo',
  defaultMessage: 'Photo {position} of {count}',
  description: 'What a screen reader says of a photo of the item',
});
