import { MyListingsListItemActionType as Action, type RowActionType } from './rowActionTypes';

interface RowState {
  isArchived: boolean;
  isSold: boolean;
  isListed: boolean;
  isPromoted: boolean;
  canSellFaster: boolean;
  canRateBuyer: boolean;
  hasConversations: boolean;
  hasBusinessPortal: boolean;
}

/** Finds the actions below a listing, the most useful first. */
export function getRowActions(row: RowState): RowActionType[] {
  if (row.isArchived) return row.isSold ? [Action.SellAnother, Action.Unarchive] : [Action.Unarchive];
  if (row.isSold) return row.canRateBuyer ? [Action.RateBuyer] : [Action.Archive, Action.SellAnother];
  if (!row.isListed) return [Action.Share];
  const promotion = row.isPromoted ? Action.RemovePromotion : Action.Promote;
  return [
    ...(row.canSellFaster ? [Action.SellFaster] : []),
    row.hasConversations ? Action.MarkSold : Action.Share,
    // Whether there is a portal is known later than the rest: nothing may move from under the finger.
    ...(row.hasBusinessPortal ? [promotion] : []),
  ];
}
