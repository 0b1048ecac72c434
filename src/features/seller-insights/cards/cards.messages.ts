import { defineMessage, defineMessages } from 'react-intl';

export const cardsMessages = defineMessages({
  listing: {
    id: 'seller-performance.InsightsCard.listing',
    defaultMessage: 'Listing',
    description: 'What a photo on the card of listings that could do better shows',
  },
  updateListings: {
    id: 'seller-performance.InsightsCard.updateListings',
    defaultMessage: 'View & update listings',
    description: 'Button text for updating multiple listings',
  },
  updateListing: {
    id: 'seller-performance.InsightsCard.updateListing',
    defaultMessage: 'Update listing',
    description: 'Button text for updating a listing',
  },
  niceWork: {
    id: 'seller-performance.InsightsCardEmptyState.niceWork',
    defaultMessage: 'Nice work!',
    description: 'Heading where no listing could do better',
  },
  likelyToSell: {
    id: 'seller-performance.InsightsCardEmptyState.likelyToSell',
    defaultMessage: 'Your active listings are optimized to sell.\nCheck back soon for more insights.',
    description: 'Stands where no listing could do better',
  },
});

export const postedMessage = defineMessage<{ date: string }>({
  id: 'seller-performance.InsightsListingRow.posted',
  defaultMessage: 'Posted {date}',
  description: 'When a listing that could do better was posted',
});

export const overflowMessage = defineMessage<{ count: number }>({
  id: 'seller-performance.InsightsCard.overflow',
  defaultMessage: '+ {count}\nmore',
  description: 'Overflow text for multiple listings',
});

export const doneMessage = defineMessage<{ upSell: string }>({
  id: 'seller-performance.InsightsCard.emptyState',
  defaultMessage: 'Nice work! Your listings are now likely to {upSell}.',
  description: 'Stands where a seller has dealt with all listings, such as "… to get up to 4x more offers"',
});
