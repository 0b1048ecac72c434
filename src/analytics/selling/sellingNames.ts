import { ownNames, type ValueOf } from '../ownNames';

export const SellingScreenName = {
  ...ownNames('ItemDashboard', 'ShippingMakeOffer', 'SellerConfirmAcceptOffer', 'ChatDiscussion'),
  SellingArchived: 'SellingDashboard_Archived',
} as const;

export const SellingElementName = ownNames(
  'Post',
  'Archived',
  'PromotionResults',
  'SellFaster',
  'MarkSold',
  'Archive',
  'Unarchive',
  'SellAnother',
  'RateBuyer',
  'Receipt',
  'Share',
  'Edit',
  'ItemDashboard',
  'PostItemEmptyState',
  'MarkSoldDialogue',
  'Cancel',
  'MarkSoldInDialogue',
  'ShippingPopdown',
  'ShippingPopdownDismiss',
  'LDInstantOfferModal',
  'LDInstantOfferButton',
  'Ellipsis',
);

export const ItemDashboardElementName = ownNames(
  'Back',
  'ItemDetail',
  'EditPost',
  'MarkSold',
  'SellFaster',
  'RateBuyer',
  'ViewReceipt',
  'SellAnother',
  'Archive',
  'More',
  'MoreDialogue',
  'MoreSellAnother',
  'MoreArchive',
  'MoreShare',
  'MoreCancel',
  'ItemPerformance',
  'Message',
  'SellFasterBanner',
  'Close',
  'SellFasterInBanner',
  'MarkSoldDialogue',
  'Cancel',
  'MarkSoldInDialogue',
);
export type ItemDashboardElementName = ValueOf<typeof ItemDashboardElementName>;

/** How an item was sold. */
export const MarkSoldEngagementType = ownNames('Local', 'ShippingMakeOffer', 'BuyNow');
export type MarkSoldEngagementType = ValueOf<typeof MarkSoldEngagementType>;

export const HideDateOfOlderItemsElementNames = { PostedOrUpdatedDate: 'posted_or_updated_date' } as const;
