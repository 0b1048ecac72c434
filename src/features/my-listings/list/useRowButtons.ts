import { useIntl } from 'react-intl';
import { markSoldMessages } from '@/domain/selling/markSold.messages';
import { ListingState } from '@/graphql/generated/schema';
import type { ButtonVariant } from '@/kit/core/buttonVariants';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { PromoteOutlined } from '@/kit/core/icons/PromoteOutlined';
import type { MyListing } from '../data/MyListingsDataContext';
import { useMyListingsBusinessPortalEntryPoints } from '../useMyListingsBusinessPortalEntryPoints';
import { rowMessages as messages } from './row.messages';
import { getRowActions } from './rowActions';
import { MyListingsListItemActionType as Action, type RowActionType } from './rowActionTypes';
import { usePromoteSellingDashboardCtas } from './usePromoteSellingDashboardCtas';

const titles = {
  [Action.SellAnother]: messages.sellAnother,
  [Action.Unarchive]: messages.unarchive,
  [Action.Archive]: messages.archive,
  [Action.RateBuyer]: messages.rateBuyer,
  [Action.SellFaster]: messages.sellFaster,
  [Action.Promote]: messages.promote,
  [Action.RemovePromotion]: messages.removePromotion,
  [Action.MarkSold]: markSoldMessages.markSold,
  [Action.Share]: messages.share,
};

const icons: Partial<Record<RowActionType, SvgIconComponent>> = {
  [Action.SellFaster]: PromoteOutlined,
  [Action.Promote]: OpenNewTabOutlined,
  [Action.RemovePromotion]: OpenNewTabOutlined,
};

/** The buttons below a listing, the most useful first. */
export function useRowButtons(listing: MyListing, isArchived: boolean) {
  const { formatMessage } = useIntl();
  const { isPrimaryBtnAndFlatBtn } = usePromoteSellingDashboardCtas();
  const { showBusinessPortalEntrypoints } = useMyListingsBusinessPortalEntryPoints({ listing });
  const isSold = listing.state === ListingState.Sold;
  const others: ButtonVariant = isPrimaryBtnAndFlatBtn && !isArchived ? 'flat' : 'secondary';
  const variants: Partial<Record<RowActionType, ButtonVariant>> = {
    [Action.SellFaster]: isPrimaryBtnAndFlatBtn ? 'primary' : 'secondary',
    [Action.Unarchive]: isSold ? 'flat' : 'secondary',
    [Action.SellAnother]: others,
    [Action.RemovePromotion]: others,
    [Action.MarkSold]: others,
    [Action.Share]: others,
  };

  return getRowActions({
    isArchived,
    isSold,
    isListed: listing.state === ListingState.Listed,
    isPromoted: listing.purchasedItemPromos?.isPromoted === true,
    canSellFaster: Boolean(listing.itemActions?.promos?.length),
    canRateBuyer: listing.itemActions?.allowRating === true,
    hasConversations: Boolean(listing.discussionCount),
    hasBusinessPortal: showBusinessPortalEntrypoints,
  }).map((type) => ({
    type,
    title: formatMessage(titles[type]),
    startIcon: icons[type],
    variant: variants[type] ?? 'secondary',
  }));
}

export type RowButton = ReturnType<typeof useRowButtons>[number];
