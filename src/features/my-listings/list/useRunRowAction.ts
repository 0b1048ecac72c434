import { useCongratulationsScreen } from '@/domain/selling/useCongratulationsScreen';
import { useMarkSoldAnalytics } from '@/domain/selling/useMarkSoldAnalytics';
import { useMarkSoldConfirmationDialog } from '@/domain/selling/useMarkSoldConfirmationDialog';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { useMyListingsListItemCta } from '../actions/useMyListingsListItemCta';
import type { MyListing } from '../data/MyListingsDataContext';
import { useAdsPostXProvider } from '../partner-offer/AdsPostXProvider';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { useMyListingsBusinessPortalEntryPoints } from '../useMyListingsBusinessPortalEntryPoints';
import { MyListingsListItemActionType as Action, type RowActionType } from './rowActionTypes';

/** Does what a button below a listing says. The list has it once, for all its rows. */
export function useRunRowAction(cta: ReturnType<typeof useMyListingsListItemCta>) {
  const log = useMyListingsAnalytics();
  const { openMarkSoldDialog } = useMarkSoldConfirmationDialog();
  const { trackMarkSoldEvent } = useMarkSoldAnalytics();
  const { navigateToBusinessPortal } = useMyListingsBusinessPortalEntryPoints({});
  const { presentCongratulationsScreen } = useCongratulationsScreen();
  const { fetchAdsPostXAds } = useAdsPostXProvider();
  const openOnTop = useOpenOnTop();

  async function markSold(listing: MyListing) {
    log.logMarkSoldClicked(listing.listingId);
    trackMarkSoldEvent(listing);
    if (!(await cta.handleMarkSold(listing))) return;
    openOnTop(() => {
      if (listing.purchasedItemPromos?.hasActiveSubscription && listing.id) {
        void presentCongratulationsScreen(listing.id);
      } else {
        cta.handleRateBuyer(listing);
      }
    });
    void fetchAdsPostXAds(
      'MY_LISTINGS',
      listing.locationDetails?.zipcode,
      listing.listingCategory?.categoryV2?.id,
    );
  }

  const actions: Record<
    RowActionType,
    { log?: (listingId: string) => void; run: (listing: MyListing) => unknown }
  > = {
    [Action.SellAnother]: { log: log.logSellAnotherClicked, run: cta.handleSellAnother },
    [Action.Unarchive]: { log: log.logUnarchiveClicked, run: cta.handleUnarchive },
    [Action.Archive]: { log: log.logArchiveClicked, run: cta.handleArchive },
    [Action.RateBuyer]: { log: log.logRateBuyerClicked, run: cta.handleRateBuyer },
    [Action.SellFaster]: { log: log.logSellFasterClicked, run: cta.handleSellFaster },
    [Action.Promote]: { log: log.logBusinessPromoteClick, run: navigateToBusinessPortal },
    [Action.RemovePromotion]: { log: log.logBusinessRemovePromotionClick, run: navigateToBusinessPortal },
    // The sale counts once the seller has confirmed it.
    [Action.MarkSold]: { run: (listing) => openMarkSoldDialog(() => void markSold(listing)) },
    [Action.Share]: { log: log.logShareClicked, run: cta.handleShare },
  };

  return async (type: RowActionType, listing: MyListing) => {
    const { log: report, run } = actions[type];
    report?.(listing.listingId);
    await run(listing);
  };
}
