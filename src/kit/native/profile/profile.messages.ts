import { defineMessages } from 'react-intl';

export const kitProfileMessages = defineMessages({
  googleReviews: {
    id: 'public-profile.google-reviews',
    defaultMessage: 'Google reviews',
    description: 'In parentheses behind the stars of a car dealer: who has collected them',
  },
  seeMoreReviews: {
    id: 'public-profile.see-more-reviews',
    defaultMessage: 'See more reviews',
    description: 'Opens the page with all reviews of a car dealer',
  },
});
