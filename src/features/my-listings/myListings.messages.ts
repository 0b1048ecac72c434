import { defineMessages } from 'react-intl';

export const myListingsMessages = defineMessages({
  post: {
    id: 'listing.MyListingPostButton.postLabel',
    defaultMessage: 'Post',
    description: 'Button above the seller’s listings that lets them sell something else',
  },
});
