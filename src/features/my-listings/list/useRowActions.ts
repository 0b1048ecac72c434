import { useIntl } from 'react-intl';
import { markSoldMessages } from '@/domain/selling/markSold.messages';
import { useCongratulationsScreen } from '@/domain/selling/useCongratulationsScreen';
import { useMarkSoldAnalytics } from '@/domain/selling/useMarkSoldAnalytics';
import { useMarkSoldConfirmationDialog } from '@/domain/selling/useMarkSoldConfirmationDialog';
import { ListingState } from '@/graphql/generated/schema';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { PromoteOutlined } from '@/kit/core/icons/PromoteOutlined';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { RateUserRoute } from '@/navigation/routes/people';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useMyListingsListItemCta } from '../actions/useMyListingsListItemCta';
import type { MyListing } from '../data/MyListingsDataContext';
import { useAdsPostXProvider } from '../partner-offer/AdsPostXProvider';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { useMyListingsBusinessPortalEntryPoints } from '../useMyListingsBusinessPortalEntryPoints';
import { rowMessages as messages } from './row.messages';
import { getRowActions } from './rowActions';
import { MyListingsListItemActionType as Action } from './rowActionTypes';

const icons: Partial<Record<Action, SvgIconComponent>> = {
  [Action.SellFaster]: PromoteOutlined,
  [Action.Promote]: OpenNewTabOutlined,
  [Action.RemovePromotion]: OpenNewTabOutlined,
};

/** The buttons below a listing: what they say, and what a press does. */
export function useRowActions(listing: MyListing, isArchived: boolean) {
  const { formatMessage } = useIntl();
  const { listingId } = listing;
  const isSold = listing.state === ListingState.Sold;
  const log = useMyListingsAnalytics();
  const cta = useMyListingsListItemCta();
  const { openMarkSoldDialog } = useMarkSoldConfirmationDialog();
  const { trackMarkSoldEvent } = useMarkSoldAnalytics();
  const portal = useMyListingsBusinessPortalEntryPoints({ listing });
  const canRate = useHasScreen(RateUserRoute.RateUser);
  const canMovePromotion = useHasScreen(LDNavigableRoute.Congratulations);
  const { presentCongratulationsScreen } = useCongratulationsScreen();
  const { fetchAdsPostXAds } = useAdsPostXProvider();
  const canPromote = useHasScreen(LDNavigableRoute.SellFasterStack);

  async function markSold() {
    log.logMarkSoldClicked(listingId);
    trackMarkSoldEvent(listing);
    if (!(await cta.handleMarkSold(listing))) return;
    if (canMovePromotion && listing.purchasedItemPromos?.hasActiveSubscription && listing.id) {
      void presentCongratulationsScreen(listing.id);
    } else if (canRate) {
      cta.handleRateBuyer(listing);
    }
    void fetchAdsPostXAds(
      'MY_LISTINGS',
      listing.locationDetails?.zipcode,
      listing.listingCategory?.categoryV2?.id,
    );
  }

  const actions = {
    [Action.SellAnother]: {
      title: messages.sellAnother,
      log: log.logSellAnotherClicked,
      run: cta.handleSellAnother,
    },
    [Action.Unarchive]: { title: messages.unarchive, log: log.logUnarchiveClicked, run: cta.handleUnarchive },
    [Action.Archive]: { title: messages.archive, log: log.logArchiveClicked, run: cta.handleArchive },
    [Action.RateBuyer]: { title: messages.rateBuyer, log: log.logRateBuyerClicked, run: cta.handleRateBuyer },
    [Action.SellFaster]: {
      title: messages.sellFaster,
      log: log.logSellFasterClicked,
      run: cta.handleSellFaster,
    },
    [Action.Promote]: {
      title: messages.promote,
      log: log.logBusinessPromoteClick,
      run: portal.navigateToBusinessPortal,
    },
    [Action.RemovePromotion]: {
      title: messages.removePromotion,
      log: log.logBusinessRemovePromotionClick,
      run: portal.navigateToBusinessPortal,
    },
    // Counts once the seller has confirmed it.
    [Action.MarkSold]: {
      title: markSoldMessages.markSold,
      log: () => undefined,
      run: () => openMarkSoldDialog(() => void markSold()),
    },
    [Action.Share]: { title: messages.share, log: log.logShareClicked, run: cta.handleShare },
  };

  const types = getRowActions({
    isArchived,
    isSold,
    isListed: listing.state === ListingState.Listed,
    isPromoted: listing.purchasedItemPromos?.isPromoted === true,
    canSellFaster: canPromote && Boolean(listing.itemActions?.promos?.length),
    canRateBuyer: canRate && listing.itemActions?.allowRating === true,
    hasConversations: Boolean(listing.discussionCount),
    hasBusinessPortal: portal.showBusinessPortalEntrypoints,
  });
  return types.flatMap((type) => {
    if (type === Action.Ellipsis) return [];
    const { title, ...action } = actions[type];
    return {
      type,
      title: formatMessage(title),
      startIcon: icons[type],
      variant: type === Action.Unarchive && isSold ? ('flat' as const) : ('secondary' as const),
      async press() {
        action.log(listingId);
        await action.run(listing);
      },
    };
  });
}
