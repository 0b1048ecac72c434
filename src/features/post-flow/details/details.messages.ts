import { defineMessage, defineMessages } from 'react-intl';

export const detailsMessages = defineMessages({
  category: {
    id: 'post-flow.details-category',
    defaultMessage: 'Category',
    description: 'Row and heading of the category of an item for sale',
  },
  subCategory: {
    id: 'post-flow.details-sub-category',
    defaultMessage: 'Subcategory',
    description: 'Row and heading of the finer category of an item for sale',
  },
  condition: {
    id: 'post-flow.details-condition',
    defaultMessage: 'Condition',
    description: 'Row and heading of how good an item for sale is',
  },
  required: {
    id: 'post-flow.required-field',
    defaultMessage: '(required)',
    description: 'Follows a heading',
  },
  optional: {
    id: 'post-flow.optional-field',
    defaultMessage: '(optional)',
    description: 'Follows a heading',
  },
  enforcedBody: {
    id: 'post-flow.category-enforced-dialog.body',
    defaultMessage:
      'Items like this one can only be posted there. Change the title if this is something else.',
    description: 'Why a category cannot be changed',
  },
  other: {
    id: 'post-flow.other-attribute-value-name',
    defaultMessage: 'Other',
    description: 'Choice that lets a seller write a value of their own',
  },
  loadFailed: {
    id: 'post-flow.unable-to-load-attributes',
    defaultMessage: 'More details couldn’t be loaded.',
    description: 'Stands above "Try again"',
  },
});

export const enforcedTitleMessage = defineMessage<{ category: string }>({
  id: 'post-flow.category-enforced-dialog.title',
  defaultMessage: 'This belongs in {category}',
  description: 'Title of a dialog that says why a category cannot be changed',
});

export const searchListMessage = defineMessage<{ attribute: string }>({
  id: 'post-flow.search-list',
  defaultMessage: 'Search {attribute}',
  description: 'Stands in the empty search field of a long list, as in "Search brand"',
});
