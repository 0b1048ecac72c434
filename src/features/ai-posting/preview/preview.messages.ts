import { defineMessage, defineMessages } from 'react-intl';

export const itemPreviewMessages = {
  ...defineMessages({
    stumped: {
      id: 'phoenix.PhenixItemPreview.no-item-recommendation.title',
      defaultMessage: "You've stumped us!",
      description: 'In the place of the price, when nothing was recognized in a photo',
    },
    unrecognized: {
      id: 'phoenix.PhenixItemPreview.no-item-recommendation.message',
      defaultMessage:
        "We didn't recognize any item(s) in this photo. Try taking a different cover photo or manually add your post details.",
      description: 'In the place of the title, when nothing was recognized in a photo',
    },
    enterTitle: {
      id: 'phoenix.PhenixItemPreview.enter-title',
      defaultMessage: 'Enter Title',
      description: 'In the place of a title that is still missing',
    },
    open: {
      id: 'phoenix.PhenixItemPreview.open',
      defaultMessage: 'Edit your listing',
      description: 'Names the summary of a listing, which opens its form, to screen readers',
    },
    noRecommendedPrice: {
      id: 'post-flow.price-recommendation.no-recommended-price',
      defaultMessage: 'No recommended price available',
      description: 'Below the field for the price',
    },
  }),
  recommendedPrice: defineMessage<{ price: string }>({
    id: 'post-flow.price-recommendation.recommended-price',
    defaultMessage: 'Recommended price: {price}',
    description: 'Below the field for the price',
  }),
};
