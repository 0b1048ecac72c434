import { defineMessages } from 'react-intl';

export const rentalsMessages = defineMessages({
  perMonth: {
    id: 'rentals.SavedRentalTile.mo',
    defaultMessage: '/mo',
    description: 'Follows a rent without a blank: "$950/mo"',
  },
});
