import type { ValueOf } from '@/analytics/ownNames';
import { MyListingsScreenElement } from '@/analytics/selling/myListingsNames';

/** Actions for a listing, below its row. */
export const MyListingsListItemActionType = {
  Archive: 'ARCHIVE',
  Ellipsis: 'ELLIPSIS',
  MarkSold: 'MARK_SOLD',
  RateBuyer: 'RATE_BUYER',
  SellAnother: 'SELL_ANOTHER',
  SellFaster: 'SELL_FASTER',
  Share: 'SHARE',
  Unarchive: 'UNARCHIVE',
  Promote: 'PROMOTE',
  RemovePromotion: 'REMOVE_PROMOTION',
} as const;
export type MyListingsListItemActionType = ValueOf<typeof MyListingsListItemActionType>;

/** Actions that have a button, or a line behind the ellipsis. */
export type RowActionType = Exclude<MyListingsListItemActionType, 'ELLIPSIS'>;

const elements: Partial<Record<string, MyListingsScreenElement>> = {
  ARCHIVE: MyListingsScreenElement.Archive,
  MARK_SOLD: MyListingsScreenElement.MarkSold,
  RATE_BUYER: MyListingsScreenElement.RateBuyer,
  SELL_ANOTHER: MyListingsScreenElement.SellAnother,
  SELL_FASTER: MyListingsScreenElement.SellFaster,
  SHARE: MyListingsScreenElement.Share,
  UNARCHIVE: MyListingsScreenElement.Unarchive,
};

/** Name under which a press on the action's button is reported. */
export const mapActionTypeToElementName = (actionType: string): MyListingsScreenElement =>
  elements[actionType] ?? MyListingsScreenElement.Ellipsis;
