import { useIntl } from 'react-intl';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { ItemDashboardElementName as Element, SellingScreenName } from '@/analytics/selling/sellingNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { useCongratulationsScreen } from '@/domain/selling/useCongratulationsScreen';
import { useMarkSoldAnalytics } from '@/domain/selling/useMarkSoldAnalytics';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import { useActionSheet } from '@/frame/useActionSheet';
import { ListingState } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useMyListingsListItemCta } from '../actions/useMyListingsListItemCta';
import type { MyListing } from '../data/MyListingsDataContext';
import { useAdsPostXProvider } from '../partner-offer/AdsPostXProvider';
import { dashboardMessages as messages } from './dashboard.messages';

/** Actions of sellers on the page of one listing. Every press is reported first. */
export function useDashboardActions(listing: MyListing, hasBuyers: boolean) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const openOnTop = useOpenOnTop();
  const cta = useMyListingsListItemCta();
  const { trackMarkSoldEvent } = useMarkSoldAnalytics();
  const { navigateToRateUser } = useRateUserNavigation();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  const { presentCongratulationsScreen } = useCongratulationsScreen();
  const canMovePromotion = useHasScreen(LDNavigableRoute.Congratulations);
  const { fetchAdsPostXAds } = useAdsPostXProvider();
  const { show } = useActionSheet();
  const isSold = listing.state === ListingState.Sold;

  const track =
    (report: typeof LDSellingAnalyticsController.trackItemDashboardUIEventClick) =>
    (element: Element, type?: AnalyticsElementType) =>
      report(
        element,
        listing.id ?? undefined,
        listing.title ?? undefined,
        listing.price ?? undefined,
        isSold,
        type,
      );
  const trackClick = track(LDSellingAnalyticsController.trackItemDashboardUIEventClick);
  const trackShow = track(LDSellingAnalyticsController.trackItemDashboardUIEventShow);

  async function markSold() {
    trackMarkSoldEvent(listing);
    if (!(await cta.handleMarkSold(listing))) return;
    trackClick(Element.MarkSoldDialogue);
    openOnTop(goOnAfterSale);
    // The offers wait on this page for the seller to come back.
    void fetchAdsPostXAds(
      'ITEM_DASHBOARD',
      listing.locationDetails?.zipcode,
      listing.listingCategory?.categoryV2?.id,
    );
  }

  function goOnAfterSale() {
    const { hasActiveSubscription = false, isPromoted = false } = listing.purchasedItemPromos ?? {};
    if (!listing.id) return;
    if (hasBuyers) {
      navigateToRateUser({
        listingId: listing.id,
        hasActiveSubscription: Boolean(hasActiveSubscription),
        isPromoted: Boolean(isPromoted),
      });
    } else if (canMovePromotion && hasActiveSubscription) {
      void presentCongratulationsScreen(listing.id);
    }
  }

  async function archive() {
    if (await cta.handleArchive(listing)) closeScreen();
  }

  return {
    trackClick,
    trackShow,

    sellFaster: () => navigateToSellFaster({ listing, originScreen: SellingScreenName.ItemDashboard }),
    openPerformance: () => LDNavigation.navigateToRoute(LDNavigableRoute.ItemPerformance, { listing }),

    editPost() {
      trackClick(Element.EditPost);
      LDCommonNavs.editListing(listing);
    },

    rateBuyer() {
      trackClick(Element.RateBuyer);
      cta.handleRateBuyer(listing);
    },

    askWhetherSold() {
      trackShow(Element.MarkSoldDialogue, AnalyticsElementType.Dialogue);
      trackShow(Element.MarkSoldInDialogue);
      trackShow(Element.Cancel);
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.markSoldTitle),
        body: formatMessage(messages.markSoldBody),
        affirmText: formatMessage(messages.markSold),
        rejectText: formatMessage(commonActions.cancel),
        onAffirm: () => void markSold(),
      });
    },

    showMore() {
      const first = isSold
        ? { label: messages.sellAnother, element: Element.MoreSellAnother, run: cta.handleSellAnother }
        : { label: messages.share, element: Element.MoreShare, run: cta.handleShare };
      const choices = [first, { label: messages.archive, element: Element.MoreArchive, run: archive }];
      for (const { element } of choices) trackShow(element);
      trackShow(Element.MoreCancel);
      const options = [...choices.map(({ label }) => label), commonActions.cancel];
      show(
        { options: options.map((label) => formatMessage(label)), cancelButtonIndex: choices.length },
        (index) => {
          const choice = choices[index];
          trackClick(choice?.element ?? Element.MoreCancel);
          void choice?.run(listing);
        },
      );
    },
  };
}
