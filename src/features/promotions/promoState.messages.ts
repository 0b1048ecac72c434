import { defineMessages } from 'react-intl';
import { soldBadgeMessages } from '@/kit/native/soldBadge.messages';

export const promoStateMessages = {
  ...soldBadgeMessages,
  ...defineMessages({
    expired: {
      // The blank is part of the id under which the text is translated.
      id: ' myOffers.promotionExpired',
      defaultMessage: 'Promotion Expired',
      description: 'What has become of one of the seller’s own listings',
    },
  }),
};
