import { defineMessage, defineMessages } from 'react-intl';

export const itemPerformanceMessages = defineMessages({
  sold: { id: 'my-offers.sold', defaultMessage: 'Sold', description: 'What has become of a listing' },
  promotionExpired: {
    id: 'my-offers.promotion-expired',
    defaultMessage: 'Promotion expired',
    description: 'What has become of a listing that its seller had promoted',
  },
});

export const promoTimeLeftMessage = defineMessage<{ promoTimeRemaining: string }>({
  id: 'my-offers.promo-time-left',
  defaultMessage: '{promoTimeRemaining} left',
  description: 'How long a paid promotion still runs, such as "3 days left"',
});

export const countMessage = defineMessage<{ name: string; count: string }>({
  id: 'item-performance.count',
  defaultMessage: '{name}: {count}',
  description: 'What a screen reader says of one line of a chart, such as "Views: 40"',
});
