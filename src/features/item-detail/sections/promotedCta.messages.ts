import { defineMessages } from 'react-intl';

export const promotedCtaMessages = defineMessages({
  button: {
    id: 'promotions.listingCta.button',
    defaultMessage: 'Promoted',
    description: 'Mark on an item whose seller pays for showing it; explains it when pressed',
  },
  title: {
    id: 'promotions.listingCta.title',
    defaultMessage: 'Promoted Items are paid-for by motivated Lindora sellers',
    description: 'Heading of the sheet that explains promoted items',
  },
  description: {
    id: 'promotions.listingCta.description',
    defaultMessage:
      "Promoted items sell 2x faster. \n Choose ''Sell 2x Faster'' when you post an item or from your Selling list.",
    description: 'Explains promoted items',
  },
  sellingButton: {
    id: 'promotions.listingCta.sellingButton',
    defaultMessage: 'Go to my Selling list',
    description: 'Leads from the explanation of promoted items to the user’s own listings',
  },
});
