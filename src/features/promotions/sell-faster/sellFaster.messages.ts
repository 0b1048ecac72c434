import { defineMessage } from 'react-intl';

export const sellFasterMessages = {
  next: defineMessage({
    id: 'promotedProducts.button.next',
    defaultMessage: 'Next',
    description: 'Buys the chosen promotion of an item',
  }),
  startTrial: defineMessage({
    id: 'promotedProducts.button.startThreeDay',
    defaultMessage: 'Start 3-day free trial',
    description: 'Leads to the subscription that promotes listings, for people who may try it',
  }),
  useVantaro: defineMessage({
    id: 'promotedProducts.button.useText',
    defaultMessage: 'Use Vantaro',
    description: 'Promotes the item with the seller’s subscription',
  }),
  getVantaro: defineMessage({
    id: 'promotedProducts.button.getVantaro',
    defaultMessage: 'Get Vantaro',
    description: 'Leads to the subscription that promotes listings',
  }),
  learnMore: defineMessage({
    id: 'promotedProducts.button.learnMore',
    defaultMessage: 'Learn more about promoting',
    description: 'Link to the help centre',
  }),
  switchPlans: defineMessage({
    id: 'promotedProducts.sellFaster.switchPlans',
    defaultMessage: 'Switch plans',
    description: 'Leads to the page about the seller’s subscription',
  }),
  purchased: defineMessage<{ placeCount: number }>({
    id: 'promotions.purchased-subscription-message',
    defaultMessage:
      'You have Vantaro. It promotes {placeCount, plural, one {one item at a time, and you can change which one anytime} other {# items at a time, and you can change which ones anytime}}.',
    description: 'For a seller whose subscription promotes listings',
  }),
  close: defineMessage({
    id: 'promotions.close',
    defaultMessage: 'Close',
    description: 'Closes a page about promoting',
  }),
  allUsedTitle: defineMessage({
    id: 'promotions.mis-all-used-title',
    defaultMessage: 'All your promotions are in use',
    description: 'The seller’s subscription promotes as many listings as it can',
  }),
  replace: defineMessage<{ title: string }>({
    id: 'promotions.mis-replace',
    defaultMessage: 'Replace “{title}”',
    description: 'One of the items whose promotion the seller can give to another item',
  }),
  swapTitle: defineMessage({
    id: 'promotions.swap-title',
    defaultMessage: 'Swap promotion',
    description: 'Question before a subscription promotes another listing',
  }),
  swap: defineMessage<{ listingTitle: string; currentListingTitle: string }>({
    id: 'promotions.subscription-swap-message',
    defaultMessage: 'Promote “{listingTitle}” instead of “{currentListingTitle}”?',
    description: 'Question before a subscription promotes another listing',
  }),
  fill: defineMessage<{ listingTitle: string }>({
    id: 'promotions.subscription-use-message',
    defaultMessage: 'Promote “{listingTitle}” with your subscription?',
    description: 'Question before a subscription promotes a listing, where it promotes none yet',
  }),
  sellFaster: defineMessage({
    id: 'promotedProducts.title.sellFaster',
    defaultMessage: 'Sell Faster',
    description: 'Title of the page that promotes an item',
  }),
  promote: defineMessage({
    id: 'promotions.promote-button',
    defaultMessage: 'Promote',
    description: 'Promotes the item with the seller’s subscription',
  }),
};
