import { defineMessages } from 'react-intl';

export const couponsFeedMessages = defineMessages({
  emptyDescription: {
    id: 'coupons.couponsEmptyState.description',
    defaultMessage: 'Try adjusting or resetting your filters',
    description: 'Below "No results" where no coupons were found',
  },
});
