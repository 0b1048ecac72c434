import { defineMessages } from 'react-intl';

export const commonPromoMessages = defineMessages({
  cancel: {
    id: 'promotedProducts.common.cancel',
    defaultMessage: 'Cancel',
    description: 'Leaves the purchase of a promotion',
  },
  next: {
    id: 'promotedProducts.common.next',
    defaultMessage: 'Next',
    description: 'Leads on to the next choice of a promotion',
  },
  premium: {
    id: 'promotedProducts.common.premium',
    defaultMessage: 'Premium',
    description: 'The paid membership',
  },
  processing: {
    id: 'promotedProducts.common.processing',
    defaultMessage: 'Processing...',
    description: 'While something is being bought',
  },
  retry: {
    id: 'promotedProducts.common.retry',
    defaultMessage: 'Retry',
    description: 'Loads an offer again that failed to load',
  },
  changedInStore: {
    id: 'promotedProducts.common.changedInStore',
    defaultMessage: 'Change or cancel it anytime with your subscriptions in the app store.',
    description: 'On the pages about what the user has subscribed to',
  },
  openSubscriptions: {
    id: 'promotedProducts.common.openSubscriptions',
    defaultMessage: 'Open subscriptions',
    description: 'Leads to the subscriptions in the store of the phone, where they are changed and canceled',
  },
  itemPromoted: {
    id: 'promotedProducts.subscription.itemPromoted',
    defaultMessage: 'Item promoted',
    description: 'After a promotion was bought',
  },
});

/** Texts on what promoting is good for, and the parts of the button that leads to premium. */
export const messages = defineMessages({
  twiceAsLikelyToSell: {
    id: 'promotedProducts.valueProp.twiceAsLikelyToSell',
    defaultMessage: 'Twice as likely to sell',
    description: 'Why a seller should promote a listing',
  },
  disclaimer: {
    id: 'promotedProducts.valueProp.disclaimer',
    defaultMessage: '*Results may vary depending on when the item was posted.',
    description: 'Footnote to what promoting is said to do',
  },
  doubleYourChances: {
    id: 'promotedProducts.valueProp.doubleYourChances',
    defaultMessage: 'Double your chances to sell',
    description: 'Why a seller should promote a listing',
  },
  posted: {
    id: 'promotedProducts.valueProp.posted',
    defaultMessage: 'Posted!',
    description: 'Title of the last step of posting',
  },
  sell2xFaster: {
    id: 'promotedProducts.valueProp.sell2xFaster',
    defaultMessage: 'Sell 2x faster',
    description: 'Button that leads to promoting a listing',
  },
  sellItFaster: {
    id: 'promotedProducts.valueProp.sellItFaster',
    defaultMessage: 'Sell it faster with Vantaro',
    description: 'Leads to the subscription that promotes listings',
  },
  sellWithVantaro: {
    id: 'promotedProducts.valueProp.sellWithVantaro',
    defaultMessage: 'Sell 2x faster\nwith Vantaro',
    description: 'Heading of the subscription that promotes listings',
  },
  tryVantaro: {
    id: 'promotedProducts.valueProp.tryVantaro',
    defaultMessage: 'Try Vantaro',
    description: 'Leads to the free trial of the subscription that promotes listings',
  },
  wantToSellIt2xFaster: {
    id: 'promotedProducts.valueProp.wantToSellIt2xFaster',
    defaultMessage: 'Want to sell it 2x faster?',
    description: 'Heading above the button that leads to promoting the listing',
  },
  yourItemIsPosted: {
    id: 'promotedProducts.valueProp.yourItemIsPosted',
    defaultMessage: 'Your item is posted!',
    description: 'Heading after a listing was posted',
  },
  premiumCTAGet: {
    id: 'promotedProducts.valueProp.premiumCTAGet',
    defaultMessage: 'Get',
    description: 'First word of "Get Lindora Premium"',
  },
  premiumCTALindora: {
    id: 'promotedProducts.valueProp.premiumCTALindora',
    defaultMessage: 'Lindora',
    description: 'Middle word of "Get Lindora Premium"',
  },
  premiumCTAPremium: {
    id: 'promotedProducts.valueProp.premiumCTAPremium',
    defaultMessage: 'Premium',
    description: 'Last word of "Get Lindora Premium"',
  },
});

export const screenNames = defineMessages({
  promote: {
    id: 'promotedProducts.screenNames.promote',
    defaultMessage: 'Promote',
    description: 'Title of the screen on which a seller chooses a promotion',
  },
  promoteDaily: {
    id: 'promotedProducts.screenNames.promoteDaily',
    defaultMessage: 'Promote daily',
    description: 'Title of the screen with promotions for single days',
  },
  vantaro: {
    id: 'promotedProducts.screenNames.vantaro',
    defaultMessage: 'Vantaro',
    description: 'The subscription that promotes listings',
  },
});

export const premiumValueProps = [
  { iconVariant: 'no_ads_sparkle', title: 'No ads', subtitle: 'Just great deals in your feed' },
  { iconVariant: 'premium_badge_blue', title: 'Premium badging', subtitle: 'Stand out from the rest' },
  {
    iconVariant: 'priority_inbox',
    title: 'Inbox priority',
    subtitle: 'Be seen first and receive more responses',
  },
] as const;
