import { defineMessages } from 'react-intl';

export const itemDetailLabelMessages = defineMessages({
  freeShipping: {
    id: 'listings.ItemDetailLabel.freeShipping',
    defaultMessage: 'Free shipping!',
    description: 'Lies on the photo of an item whose parcel the seller pays',
  },
  sold: {
    id: 'listings.ItemDetailLabel.sold',
    defaultMessage: 'SOLD',
    description: 'Lies on the photo of a sold item',
  },
  shipped: {
    id: 'listings.ItemDetailLabel.shipped',
    defaultMessage: 'SHIPPED',
    description: 'Lies on the photo of an item that is on its way',
  },
  unlisted: {
    id: 'listings.ItemDetailLabel.unlisted',
    defaultMessage: 'UNLISTED',
    description: 'Lies on the photo of an item that its seller has taken out of the feeds',
  },
});
