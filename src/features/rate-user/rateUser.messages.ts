import { defineMessage, defineMessages } from 'react-intl';

export const rateUserMessages = defineMessages({
  rateBuyer: {
    id: 'rate-user.RateUserScreen.rateBuyerScreenTitle',
    defaultMessage: 'Rate Buyer',
    description: 'Title while a seller rates who has bought an item',
  },
  rateSeller: {
    id: 'rate-user.RateUserScreen.rateSellerScreenTitle',
    defaultMessage: 'Rate Seller',
    description: 'Title while a buyer rates who has sold an item',
  },
  rateUser: {
    id: 'rate-user.RateUserScreen.rateUserScreenTitle',
    defaultMessage: 'Rate User',
    description: 'Title while it isn’t known yet who rates whom',
  },
  confirm: {
    id: 'rate-user.RateUserScreen.confirmButton',
    defaultMessage: 'Confirm',
    description: 'Confirms the choice of the buyer',
  },
  submitRating: {
    id: 'rate-user.RateUserScreen.submitRatingButton',
    defaultMessage: 'Submit Rating',
    description: 'Sends the stars',
  },
  cancel: {
    id: 'rate-user.RateUserScreen.cancelButtonTitle',
    defaultMessage: 'Cancel',
    description: 'Closes the rating without sending it',
  },
  soldElsewhere: {
    id: 'rate-user.useRateUserData.soldElsewherePrimaryText',
    defaultMessage: 'Sold it somewhere else',
    description: 'Last entry of the people who may have bought an item',
  },
  soldElsewhereText: {
    id: 'rate-user.useRateUserData.soldElsewhereSecondaryText',
    defaultMessage: 'I didn’t sell it on Lindora',
    description: 'Below "Sold it somewhere else"',
  },
  whoBought: {
    id: 'rate-user.BuyerList.title',
    defaultMessage: 'Who bought it?',
    description: 'Heading above the people who may have bought an item',
  },
  howWasIt: {
    id: 'rate-user.RatingAttributes.title',
    defaultMessage: 'How did it go?',
    description: 'Heading above the stars that rate a person',
  },
  whatStoodOut: {
    id: 'rate-user.RatingAttributes.attributes',
    defaultMessage: 'What stood out?',
    description: 'Heading above words such as "Friendly" that go with the stars',
  },
  didNotBuy: {
    id: 'rate-user.listing-header.did-not-buy',
    defaultMessage: 'I didn’t buy this item',
    description: 'For somebody who is asked to rate a seller, but has bought nothing',
  },
  didNotBuyQuestion: {
    id: 'rate-user.did-not-buy.title',
    defaultMessage: 'You didn’t buy this item?',
    description: 'Question before somebody is no longer asked for a rating',
  },
  didNotBuyText: {
    id: 'rate-user.did-not-buy.text',
    defaultMessage: 'We won’t ask you to rate this seller again.',
    description: 'What follows when somebody says that they bought nothing',
  },
  thanks: {
    id: 'rate-user.AlreadyRated.title',
    defaultMessage: 'Thanks for rating!',
    description: 'Title once the rating has been sent',
  },
  thanksText: {
    id: 'rate-user.AlreadyRated.description',
    defaultMessage: 'Your feedback has been saved and can’t be changed.',
    description: 'Below "Thanks for rating!"',
  },
  close: {
    id: 'rate-user.AlreadyRated.closeButton',
    defaultMessage: 'Close',
    description: 'Closes the rating that has been sent',
  },
});

export const starsMessage = defineMessage<{ stars: number }>({
  id: 'rate-user.RatingItem.label',
  defaultMessage: '{stars, plural, one {# star} other {# stars}}',
  description: 'Names a star of a rating for screen readers',
});
