import { ownNames, type ValueOf } from '../ownNames';

export const ItemDetailScreenNames = ownNames('ItemDetail', 'ImageGallery');
export type ItemDetailScreenNames = ValueOf<typeof ItemDetailScreenNames>;

export const ItemDetailEventName = {
  ItemDetailUiEvent: 'item_detail_ui_event',
  BuyerEngagementMade: 'buyer_engagement_made',
  BuyerOfferMade: 'buyer_offer_made',
  ItemViewed: 'item_viewed',
} as const;

/** Event names are written exactly as they are registered with the attribution service. */
export const ItemDetailAppsFlyerEventName = {
  ItemDetailAskClick: 'Itemdetail_ask_click',
  ItemDetailShareClick: 'itemdetail_share_click',
  ItemDetailBidClick: 'Itemdetail_bid_click',
} as const;

export const ItemDetailElementName = {
  ...ownNames(
    'Close',
    'MainPhoto',
    'UserProfile',
    'FinanceCalculator',
    'ShareTop',
    'SaveTop',
    'SeeAllFeatures',
    'PurchaseProtectionLearnMore',
    'ProPurchaseProtectionLearnMore',
    'SaveBelow',
    'Report',
    'ShareBelow',
    'SeeMoreDescription',
    'SeeLessDescription',
    'SeeMoreFeatures',
    'SeeLessFeatures',
    'SeeMoreAdditionalDetails',
    'Map',
    'Ask',
    'MakeOffer',
    'BuyNow',
    'BottomOfPage',
    'Swipe',
    'Address',
    'DealerLocation',
    'Website',
    'ShowHours',
    'HideHours',
    'SeeAllFeaturesDialogue',
    'CloseFeatures',
    'VehiclesFromDealer',
    'Chat',
    'Call',
    'CallDialogue',
    'CallNumber',
    'Cancel',
    'VIN',
    'VinDialogue',
    'Copy',
    'MapDialogue',
    'OpenMapApple',
    'VehicleHistory',
    'VehicleReportLink',
    'BuyVinAudit',
    'AboutVinAudit',
    'SimilarItems',
    'SellerItems',
    'Promoted',
    'ExploreMoreFromSeller',
    'FindSimilarItems',
  ),
  /** The third photo is "Photo[2]", the first `MainPhoto`. */
  PhotoPrefix: 'Photo[',
  PhotoSuffix: ']',
  ManageItem: 'ManageThisItem',
  CarFax: 'Carfax',
  OpemMapGoogle: 'OpenMapGoogle',
  ItemAttrCondition: 'UnlinkedItemAttributeCondition',
  ItemAttrCategory: 'UnlinkedItemAttributeCategory',
  ProductLastConfirmedAt: 'product_last_confirmed_at',
  TranslateButton: 'Translate in Spanish with Google',
  SeeOriginalButton: 'See original',
} as const;
export type ItemDetailElementName = ValueOf<typeof ItemDetailElementName>;

/** How a listing can change hands. */
export const ItemDetailType = ownNames('LocalOnly', 'ShippingOnly', 'LocalAndShipping');
export type ItemDetailType = ValueOf<typeof ItemDetailType>;

/** What a buyer did. */
export const BuyerEngagementType = ownNames(
  'MakeShippingOffer',
  'AskSuggested',
  'AskFreeform',
  'MakeLocalOffer',
  'BuyNow',
  'Call',
);
export type BuyerEngagementType = ValueOf<typeof BuyerEngagementType>;
