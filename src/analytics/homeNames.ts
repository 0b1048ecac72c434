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

/** The sheet that asks for the place of a profile. */
export const ProfileBottomSheetScreenName = ownNames('AddProfileLocationScreen');

export const ProfileBottomSheetElementNames = ownNames(
  'ProfileBottomSheet',
  'AddLocation',
  'UseAnotherLocation',
  'CloseIcon',
);

export const ProfileBottomSheetOrigin = ownNames('AppLaunch', 'AuthFlow');

export const ProfileBottomSheetError = { NoLocationFound: 'no_location_found' } as const;
