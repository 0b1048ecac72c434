import { defineMessages } from 'react-intl';

export const reviewMessages = defineMessages({
  share: {
    id: 'post-flow.share',
    defaultMessage: 'Share',
    description: 'Button that shares the listing that was just posted',
  },
  postAnother: {
    id: 'post-flow.post-another',
    defaultMessage: 'Post another item',
    description: 'Button that begins the next listing',
  },
  instantOfferTitle: {
    id: 'post-flow.instantOffer.title',
    defaultMessage: 'Somebody would buy your car today',
    description: 'Title of the dialog after posting a car for which a dealer makes an offer at once',
  },
  instantOfferBody: {
    id: 'post-flow.instantOffer.body',
    defaultMessage: 'A dealer has an offer for it. Your listing stays up while you decide.',
    description: 'Explains the offer of a dealer for a car that was just posted',
  },
  seeInstantOffer: {
    id: 'post-flow.instantOffer.see',
    defaultMessage: 'See offer',
    description: 'Opens the page with a dealer’s offer for a car that was just posted',
  },
  notNow: {
    id: 'post-flow.instantOffer.notNow',
    defaultMessage: 'Not now',
    description: 'Closes the dialog about a dealer’s offer',
  },
  miles: {
    id: 'listing-detail.miles_suffix',
    defaultMessage: 'miles',
    description: 'Follows the number of miles that a vehicle has been driven',
  },
  titleSuffix: {
    id: 'post-flow.autos.title.title-suffixes',
    defaultMessage: 'title',
    description: 'Follows the status of a vehicle’s papers, as in "Clean title"',
  },
});
