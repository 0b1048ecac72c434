import { defineMessages } from 'react-intl';

const description = 'What has become of one of the seller’s own listings';

// Message ids contain blanks: the texts are translated under exactly these.
export const soldBadgeMessages = defineMessages({
  sold: { id: ' myOffers.sold', defaultMessage: 'Sold', description },
  promotionSold: { id: ' myOffers.promotionSold', defaultMessage: 'Promotion helped sell this', description },
});
