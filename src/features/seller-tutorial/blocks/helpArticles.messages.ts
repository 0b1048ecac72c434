import { defineMessages } from 'react-intl';

const description = 'Link to an article of the help centre';

export const helpArticleMessages = defineMessages({
  creatingAnAccount: {
    id: 'onboarding.FirstTimeSellerScreen.creatingAnAccount',
    defaultMessage: 'Creating an account',
    description,
  },
  postingItemForSale: {
    id: 'onboarding.FirstTimeSellerScreen.postingItemForSale',
    defaultMessage: 'Posting an item for sale',
    description,
  },
  howToSetAPrice: {
    id: 'onboarding.FirstTimeSellerScreen.howToSetAPrice',
    defaultMessage: 'How to set a price',
    description,
  },
  coverPhotoTips: {
    id: 'onboarding.FirstTimeSellerScreen.coverPhotoTips',
    defaultMessage: 'Cover photo tips',
    description,
  },
  sellingFaster: {
    id: 'onboarding.FirstTimeSellerScreen.sellingFaster',
    defaultMessage: 'Selling faster with promotions',
    description,
  },
  updatingYourListings: {
    id: 'onboarding.FirstTimeSellerScreen.updatingYourListings',
    defaultMessage: 'Updating your listings',
    description,
  },
  howShippingWorks: {
    id: 'onboarding.FirstTimeSellerScreen.howShippingWorks',
    defaultMessage: 'How shipping works for sellers',
    description,
  },
  findAndShareAMeetupSpot: {
    id: 'onboarding.FirstTimeSellerScreen.findAndShareAMeetupSpot',
    defaultMessage: 'Find and share a meetup spot',
    description,
  },
});
