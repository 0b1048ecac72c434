import { defineMessage, defineMessages } from 'react-intl';

export const shippingMessages = defineMessages({
  shipping: {
    id: 'listings.ItemShippingDetail.shipping',
    defaultMessage: 'Shipping',
    description: 'Above what there is to know about the parcel',
  },
  disclaimer: {
    id: 'listings.ItemShippingDetail.disclaimer',
    defaultMessage: 'Ships to continental 48 states only',
    description: 'Where an item can be shipped to',
  },
  estimatedDate: {
    id: 'listings.ItemShippingDetail.estimatedDate',
    defaultMessage: 'Estimated delivery date',
    description: 'Before the days between which the parcel arrives',
  },
  freeShipping: {
    id: 'listings.ItemShippingDetail.freeShipping',
    defaultMessage: 'Free shipping',
    description: 'In place of the price of a parcel that the seller pays',
  },
});

export const shipsForMessage = defineMessage<{ price: string }>({
  id: 'listings.ItemShippingDetail.shippingPrice',
  defaultMessage: 'Ships for {price}',
  description: 'What the parcel costs',
});

export const relatedSearchesMessage = defineMessage({
  id: 'listings.RelatedSearches.title',
  defaultMessage: 'Related searches',
  description: 'Above words that others have searched for',
});
