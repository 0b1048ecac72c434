import { defineMessage, defineMessages } from 'react-intl';

const action = 'Button below one of the seller’s own listings';
const pill = 'Says at the top of one of the seller’s own listings what has become of it';

export const rowMessages = defineMessages({
  sellAnother: {
    id: 'myListings.listingListItem.sellAnotherTitle',
    defaultMessage: 'Sell another',
    description: action,
  },
  unarchive: {
    id: 'myListings.listingListItem.unarchiveTitle',
    defaultMessage: 'Unarchive',
    description: action,
  },
  rateBuyer: {
    id: 'myListings.listingListItem.rateBuyerTitle',
    defaultMessage: 'Rate the buyer',
    description: action,
  },
  archive: {
    id: 'myListings.listingListItem.archiveTitle',
    defaultMessage: 'Archive',
    description: action,
  },
  sellFaster: {
    id: 'myListings.listingListItem.sellFasterTitle',
    defaultMessage: 'Sell 2x faster',
    description: action,
  },
  promote: { id: 'myListings.listingListItem.promote', defaultMessage: 'Promote', description: action },
  removePromotion: {
    id: 'myListings.listingListItem.removePromotion',
    defaultMessage: 'Remove promotion',
    description: action,
  },
  share: { id: 'myListings.listingListItem.shareTitle', defaultMessage: 'Share', description: action },
  more: {
    id: 'myListings.listingListItem.moreActions',
    defaultMessage: 'More',
    description: 'Name of the button that shows what else can be done with one of the seller’s own listings',
  },
  sold: { id: 'myListings.listingListItem.soldLabel', defaultMessage: 'Sold', description: pill },
  promotionSold: {
    id: 'myListings.listingListItem.promotionSoldLabel',
    defaultMessage: 'Promotion helped sell this',
    description: pill,
  },
  promotionExpired: {
    id: 'myListings.listingListItem.promotionExpiredLabel',
    defaultMessage: 'Promotion Expired',
    description: pill,
  },
  dismiss: {
    id: 'myListings.listingListItem.dismissNotice',
    defaultMessage: 'Dismiss',
    description: 'Name of the button that takes away a notice below one of the seller’s own listings',
  },
});

export const postedDateMessage = defineMessage<{ postedDate: string }>({
  id: 'myListings.listingListItem.postedDateLabel',
  defaultMessage: 'Posted {postedDate}',
  description: 'When one of the seller’s own listings was posted',
});

export const timeLeftMessage = defineMessage<{ timeLeft: string }>({
  id: 'myListings.listingListItem.promotedTimeLeft',
  defaultMessage: ' - {timeLeft} left',
  description: 'Follows the name of a paid promotion, such as "Promoted - 3 days left"',
});

export const countsMessage = defineMessage<{ views: number; conversations: number; hasBoth: string }>({
  id: 'myListings.listingListItem.viewsLabel',
  defaultMessage:
    '{views, plural, =0 {} one {# view} other {# views}}{hasBoth, select, true {, } other {}}{conversations, plural, =0 {} one {# conversation} other {# conversations}}',
  description: 'How often a listing was seen, and how many people have written about it',
});
