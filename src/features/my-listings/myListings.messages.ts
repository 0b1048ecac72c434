import { defineMessages } from 'react-intl';

export const myListingsMessages = defineMessages({
  title: {
    id: 'myListings.MyListingsScreen.title',
    defaultMessage: 'My listings',
    description: 'Heading of the page with what the person sells',
  },
});
