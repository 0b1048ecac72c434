import { ownNames, type ValueOf } from '@/analytics/ownNames';

export const FeedEventNames = {
  /** Where in a feed somebody is, and when they leave it. */
  FeedPosition: 'feed_position',
  FeedTabTap: 'feed_tab_tap',
  BrowseInteracted: 'browse_interacted',
  SearchInteracted: 'search_interacted',
  BrowseTap: 'browse_tap',
} as const;
export type FeedEventNames = ValueOf<typeof FeedEventNames>;

export const FeedElementName = ownNames('GoodDealBadge', 'FeedFilter');
export type FeedElementName = ValueOf<typeof FeedElementName>;

export const FeedInteractionType = ownNames('Tap', 'Scroll', 'Pull', 'Animation');
export type FeedInteractionType = ValueOf<typeof FeedInteractionType>;

/** What a search alert is being changed to. */
export const AlertStates = ownNames('UNKNOWN', 'SET', 'UNSET');
export type AlertStates = ValueOf<typeof AlertStates>;

export const SearchElementNames = ownNames(
  'DeliveryTab',
  'RecentSearchSuggestionsList',
  'SearchAlertButton',
  'SearchAlertEmptyState',
  'SearchAlertFAB',
  'SearchAlertFeedTile',
  'SearchAlertToastManage',
  'SearchAlertToastUndo',
  'SimilarItemsAlertButton',
  'SimilarItemsAlertOnSave',
  'SearchAlertFeatureHighlightOverlay',
);
export type SearchElementNames = ValueOf<typeof SearchElementNames>;

export const SearchScreenNames = ownNames('SimilarItems');
