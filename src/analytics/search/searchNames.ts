import { ownNames, type ValueOf } from '../ownNames';

export const LDSearchEventType = {
  Performed: 'search_performed',
  PerformedModification: 'search_performed_modification_ui_event',
  SaveSearch: 'save_search_ui_event',
  KeywordSearch: 'keyword_search_ui_event',
  Browse: 'browse_ui_event',
  ModuleViewed: 'module_viewed_event',
  ModuleClicked: 'module_clicked_event',
  NoResultsReturned: 'no_results_returned_event',
  ResetAllFilters: 'reset_all_filters_event',
  ResetSingleFilter: 'reset_single_filter_event',
  TileClicked: 'tile_clicked_event',
} as const;

export const LDSearchAppsFlyerEventType = { LocationSetSuccess: 'location_set_success' } as const;

export const LDSearchScreenName = {
  ...ownNames(
    'UnifiedHome',
    'Search',
    'Browse',
    'Category',
    'SavedSearchShown',
    'SetLocation',
    'Filters',
    'CategoryFilter',
    'SellersIFollow',
  ),
  SavedSearch: 'MyAccountSavedSearch',
  SetZipcode: 'SetZipCode',
  SetZipcodeFTUE: 'SetZipCodeFTUE',
} as const;

export const LDSavedSearchElementName = ownNames(
  'Back',
  'Delete',
  'ViewSavedSearch',
  'SaveSearchFeedTile',
  'RemoveSavedSearchFeedTile',
  'SaveSearchEmpty',
  'RemoveSavedSearchEmpty',
  'SaveSearchButton',
  'RemoveSavedSearchButton',
  'SaveSearchFAB',
  'RemoveSearchToast',
  'SaveSearchToast',
  'SaveSimilarItemsAlertToast',
  'RemoveSimilarItemsAlertToast',
);
export type LDSavedSearchElementName = ValueOf<typeof LDSavedSearchElementName>;

export const LDKeywordSearchElementName = {
  ...ownNames('SeeAllResults', 'Filter', 'Sort'),
  Autocorrect: 'AutocorrectInstead',
  AllCategories: 'AllCategoriesInstead',
} as const;
export type LDKeywordSearchElementName = ValueOf<typeof LDKeywordSearchElementName>;

export const LDBrowseElementName = ownNames(
  'CategoryCarousel',
  'LocationPin',
  'LocationShippingFilter',
  'TileClick',
);
export type LDBrowseElementName = ValueOf<typeof LDBrowseElementName>;

export const LDSetZipCodeElementName = {
  ...ownNames('GetMyLocation', 'Cancel', 'Save', 'TurnOnLocationDialogue', 'NotNow', 'Enable'),
  /** The ZIP code field is called "Delete" in the reports. */
  EnterZipCode: 'Delete',
} as const;
export type LDSetZipCodeElementName = ValueOf<typeof LDSetZipCodeElementName>;

export const LDSetLocationElementName = ownNames('Close', 'SeeListings', 'SetZipCode');
export type LDSetLocationElementName = ValueOf<typeof LDSetLocationElementName>;

export const LDAnalyticsDeliveryMethod = {
  Any: 'Any',
  Pickup: 'LocalOnly',
  Shipping: 'ShippingOnly',
} as const;

export const LDSearchPerformedType = { Browse: 'browse', Keyword: 'keyword_search' } as const;
