import { defineMessages } from 'react-intl';

export const reviewsMessages = defineMessages({
  google: {
    id: 'services.ServiceReviewsScreen.googleTitle',
    defaultMessage: 'Google reviews',
    description: 'Title over all reviews that a provider has brought over from Google',
  },
  additional: {
    id: 'services.ServiceReviewsScreen.title',
    defaultMessage: 'Additional reviews',
    description: 'Title over all reviews of a provider',
  },
});
