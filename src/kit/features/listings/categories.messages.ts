import { defineMessage, defineMessages } from 'react-intl';

export const categoriesMessages = defineMessages({
  title: {
    id: 'listings.CategoriesMenuList.categoriesMenuListTitle',
    defaultMessage: 'Categories',
    description: 'Above the categories of items',
  },
  showMore: {
    id: 'listings.CategoriesMenuList.showMore',
    defaultMessage: 'Show more',
    description: 'Shows all categories',
  },
  showLess: {
    id: 'listings.CategoriesMenuList.showLess',
    defaultMessage: 'Show less',
    description: 'Shows only the first categories again',
  },
  seeMoreDescription: {
    id: 'listings.CategoriesMenuList.seeMoreDescription',
    defaultMessage:
      'All content is available to screen readers from the outset. The See more button is for visual users only to expose content incrementally that is already available to you',
    description: 'What a screen reader says of the button that shows all categories',
  },
  contracted: {
    id: 'listings.CategoriesMenuList.contractedAnnouncement',
    defaultMessage: 'List has hidden items',
    description: 'What a screen reader says once only the first categories are shown',
  },
  expanded: {
    id: 'listings.CategoriesMenuList.expandedAnnouncement',
    defaultMessage: 'List has been expanded and updated, tab navigation will access new list items',
    description: 'What a screen reader says once all categories are shown',
  },
  allCategories: {
    id: 'listings.CategoriesMenuList.allCategories',
    defaultMessage: 'All Categories',
    description: 'Chooses no category',
  },
  viewAll: {
    id: 'listings.CategoriesMenuList.viewAll',
    defaultMessage: 'View All',
    description: 'Chooses a whole category, above its parts',
  },
});

export const viewAllLabelMessage = defineMessage<{ label: string }>({
  id: 'listings.CategoriesMenuList.viewAllLabel',
  defaultMessage: 'View All {label}',
  description: 'What a screen reader says of the choice of a category',
});

export const removeFilterMessage = defineMessage<{ label: string }>({
  id: 'core.FilterPill.remove',
  defaultMessage: 'Remove Filter {label}',
  description: 'What a screen reader says of the cross on a filter',
});
