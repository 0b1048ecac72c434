import { defineMessages } from 'react-intl';

const description = 'What has become of one of the seller’s own listings';

// The blanks are part of the ids under which these texts are translated.
export const soldBadgeMessages = defineMessages({
  sold: { id: ' myOffers.sold', defaultMessage: 'Sold', description },
  promotionSold: { id: ' myOffers.promotionSold', defaultMessage: 'Promotion helped sell this', description },
});
