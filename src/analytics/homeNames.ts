import { ownNames } from './ownNames';

export const BrowseElementNames = ownNames(
  'Account',
  'AllCategories',
  'Notifications',
  'SearchBar',
  'Tab',
  'SavedItems',
);

export const LandingPageElementName = {
  SearchBar: 'search_bar',
  LocationPin: 'location_pin',
  FilterIcon: 'filter_icon',
  VerticalCTA: 'vertical_cta',
} as const;
