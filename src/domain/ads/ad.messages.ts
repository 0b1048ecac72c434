import { defineMessage, defineMessages } from 'react-intl';

export const adMessages = defineMessages({
  sponsored: {
    id: 'productListing.ad.adLabel',
    defaultMessage: 'Sponsored',
    description: 'Marks an advertisement among listings',
  },
  learnMore: {
    id: 'ads.learnMore',
    defaultMessage: 'Learn more',
    description: 'Spoken label of a picture that leads on',
  },
  report: {
    id: 'ads.report',
    defaultMessage: 'Report this ad',
    description: 'Spoken label of the button on an advertisement',
  },
  description: {
    id: 'ProductListingAdModal.descriptionLabel',
    defaultMessage: 'Description',
    description: 'Above the description of an advertised product',
  },
});

export const soldByMessage = defineMessage<{ seller: string }>({
  id: 'ProductListingAdModal.sellerLabel',
  defaultMessage: 'Sold by {seller}',
  description: 'Which shop sells an advertised product',
});
