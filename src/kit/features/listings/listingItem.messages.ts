import { defineMessage, defineMessages } from 'react-intl';

export const overlayMessages = defineMessages({
  shipping: {
    id: 'listings.listingItemOverlay.shipping',
    defaultMessage: 'Shipping',
    description: 'Name of the truck on the photo of an item that can be shipped',
  },
  'free-shipping': {
    id: 'listings.listingItemOverlay.freeShipping',
    defaultMessage: 'Free Shipping!',
    description: 'Lies on the photo of an item whose parcel the seller pays',
  },
  promoted: {
    id: 'listings.listingItemOverlay.promoted',
    defaultMessage: 'Promoted',
    description: 'Lies on the photo of an item that the seller pays to have shown',
  },
  sold: {
    id: 'listings.listingItemOverlay.sold',
    defaultMessage: 'Sold',
    description: 'Lies on the photo of a sold item',
  },
});

export const callForDetailsMessage = defineMessage({
  id: 'listings.ListingItem.callForDetails',
  defaultMessage: 'Call for details',
  description: 'In place of a price that the seller tells only on the phone',
});

export const listingItemLabelMessage = defineMessage<{
  title: string;
  price: string;
  meta: string;
  location: string;
  overlay: string;
}>({
  id: 'listings.ListingItem.ariaLabel',
  defaultMessage: '{title} {price} {meta} in {location} {overlay}',
  description: 'What a screen reader says of an item in a grid',
});
