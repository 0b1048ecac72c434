import { ownNames, type ValueOf } from './ownNames';

export const ItemDetailScreenNames = ownNames('ItemDetail', 'ImageGallery');
export type ItemDetailScreenNames = ValueOf<typeof ItemDetailScreenNames>;

export const ItemDetailEventName = {
  ItemDetailUiEvent: 'item_detail_ui_event',
  BuyerEngagementMade: 'buyer_engagement_made',
  BuyerOfferMade: 'buyer_offer_made',
  ItemViewed: 'item_viewed',
} as const;

/** The attribution service knows these by exactly these capitals. */
export const ItemDetailAppsFlyerEventName = {
  ItemDetailAskClick: 'Itemdetail_ask_click',
  ItemDetailShareClick: 'itemdetail_share_click',
  ItemDetailBidClick: 'Itemdetail_bid_click',
} as const;

/** The main photo has a name of its own; the third one is "Photo[2]". */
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
  PhotoPrefix: 'Photo[',
  PhotoSuffix: ']',
  CarFax: 'Carfax',
  OpemMapGoogle: 'OpenMapGoogle',
  ItemAttrCondition: 'UnlinkedItemAttributeCondition',
  ItemAttrCategory: 'UnlinkedItemAttributeCategory',
  ProductLastConfirmedAt: 'product_last_confirmed_at',
} as const;
export type ItemDetailElementName = ValueOf<typeof ItemDetailElementName>;
