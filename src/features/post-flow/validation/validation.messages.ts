import { defineMessages } from 'react-intl';

export const validationMessages = defineMessages({
  photos: {
    id: 'post-flow.validation-results.photos-required',
    defaultMessage: 'Add at least one photo',
    description: 'Beside the empty place for photos of an item for sale',
  },
  title: {
    id: 'post-flow.validation-results.title-required',
    defaultMessage: 'Add a title',
    description: 'Below the empty title of an item for sale',
  },
  category: {
    id: 'post-flow.validation-results.category-required',
    defaultMessage: 'Choose a category',
    description: 'Below the empty category of an item for sale',
  },
  price: {
    id: 'post-flow.validation-results.price-required',
    defaultMessage: 'Enter a price',
    description: 'Below the empty price of an item for sale',
  },
  location: {
    id: 'post-flow.validation-results.location-required',
    defaultMessage: 'Add a location',
    description: 'Below the empty place of an item for sale',
  },
  shippingParcel: {
    id: 'post-flow.validation-results.parcel-selection-required',
    defaultMessage: 'Choose a package size',
    description: 'Below the sizes of packages, when the item is to be shipped and none is chosen',
  },
});
