import { defineMessages } from 'react-intl';

export const itemTypicalFeaturesMessages = defineMessages({
  title: {
    id: 'listings.ItemTypicalFeaturesContentBlock.title',
    defaultMessage: 'Typical Features',
    description: 'Heading of the equipment that a car like this one has',
  },
  subTitle: {
    id: 'listings.ItemTypicalFeaturesContentBlock.subTitle',
    defaultMessage: 'Contact the seller to confirm vehicle details',
    description: 'Below the heading of a car’s equipment',
  },
});
