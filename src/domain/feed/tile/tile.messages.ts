import { defineMessages } from 'react-intl';

export const tileMessages = defineMessages({
  sold: {
    id: 'common-labels.sold',
    defaultMessage: 'Sold',
    description: 'On the photo of a listing that has been sold',
  },
  ships: {
    id: 'feed.tile.ships',
    defaultMessage: 'Ships',
    description: 'Read out for a listing whose photo shows a truck: its seller sends it',
  },
  freeShipping: {
    id: 'listing-detail.shipping.free_shipping_excited',
    defaultMessage: 'Free shipping!',
    description: 'On the photo of a listing that is sent without a charge',
  },
  promoted: {
    id: 'feed.tile.promoted',
    defaultMessage: 'Promoted',
    description: 'On the photo of a listing that its seller pays to show',
  },
  earlyAccess: {
    id: 'feed.tile.earlyAccess',
    defaultMessage: 'Early access',
    description: 'Read out for a listing that premium members see before all others',
  },
  goodDeal: {
    id: 'feed.goodDealTile.goodDealBadge',
    defaultMessage: 'Good deal',
    description: 'On the photo of a listing that costs less than others like it',
  },
  miles: {
    id: 'search-stack.tile.mileage',
    defaultMessage: '{miles} mi',
    description: 'How far a vehicle has been driven, as in "87.1K mi"; there is little room',
  },
  fullMiles: {
    id: 'search-stack.tile.mileage-full',
    defaultMessage: '{miles} miles',
    description: 'How far a vehicle has been driven, as in "87.1K miles"',
  },
});
