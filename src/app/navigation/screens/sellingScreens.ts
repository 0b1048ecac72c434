import {
  BottomSheetModalOptions,
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { BusinessAccountRoute, BusinessPortalRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MyListingsActionPath, MyListingsRoute, PostflowPhoenixRoute } from '@/navigation/routes/selling';

/** Posting, and the seller's tools. */
export const sellingScreens: ScreenTable = {
  [LDNavigableRoute.Selling]: {
    load: () => import('@/features/my-listings/SellingScreen').then((module) => module.SellingScreen),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.SellingItemDashboard]: {
    load: () =>
      import('@/features/my-listings/dashboard/SellingItemDashboardScreen').then(
        (module) => module.SellingItemDashboardScreen,
      ),
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ItemPerformance]: {
    load: () =>
      import('@/features/item-performance/ItemPerformanceScreen').then(
        (module) => module.ItemPerformanceScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [MyListingsRoute.UpdateListing]: {
    load: () =>
      import('@/features/update-listing/UpdateListingScreen').then((module) => module.UpdateListingScreen),
    address: { path: MyListingsActionPath.UpdateListing },
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [MyListingsRoute.SellerPerformanceDashboard]: {
    load: () =>
      import('@/features/seller-insights/SellerPerformanceDashboardScreen').then(
        (module) => module.SellerPerformanceDashboardScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [MyListingsRoute.SellerInsightsAddBrand]: {
    load: () =>
      import('@/features/seller-insights/lists/SellerInsightsAddBrandScreen').then(
        (module) => module.SellerInsightsAddBrandScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [MyListingsRoute.SellerInsightsAddPhotos]: {
    load: () =>
      import('@/features/seller-insights/lists/SellerInsightsAddPhotosScreen').then(
        (module) => module.SellerInsightsAddPhotosScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [MyListingsRoute.SellerInsightsPromote]: {
    load: () =>
      import('@/features/seller-insights/lists/SellerInsightsPromoteScreen').then(
        (module) => module.SellerInsightsPromoteScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.BusinessTools]: {
    load: () =>
      import('@/features/business-tools/BusinessToolsScreen').then((module) => module.BusinessToolsScreen),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.QuickReplies]: {
    load: () =>
      import('@/features/business-tools/quick-replies/QuickRepliesScreen').then(
        (module) => module.QuickRepliesScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.CreateEditQuickReply]: {
    load: () =>
      import('@/features/business-tools/quick-replies/CreateEditQuickReplyScreen').then(
        (module) => module.CreateEditQuickReplyScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.AutoResponder]: {
    load: () =>
      import('@/features/business-tools/auto-responder/AutoResponderScreen').then(
        (module) => module.AutoResponderScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.UpsellQuickReplies]: {
    load: () =>
      import('@/features/business-tools/upsell/UpsellQuickRepliesScreen').then(
        (module) => module.UpsellQuickRepliesScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessAccountRoute.UpsellAutoResponder]: {
    load: () =>
      import('@/features/business-tools/upsell/UpsellAutoResponderScreen').then(
        (module) => module.UpsellAutoResponderScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [BusinessPortalRoute.BusinessPortalLandingPage]: {
    load: () =>
      import('@/features/business-portal/BusinessPortalLandingPageScreen').then(
        (module) => module.BusinessPortalLandingPageScreen,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PostStack]: {
    load: () =>
      import('@/features/post-flow/LDPostFlowNavigator').then((module) => module.LDPostFlowNavigator),
    options: FullScreenModalOptions,
  },
  [PostflowPhoenixRoute.PhoenixPostFlow]: {
    load: () =>
      import('@/features/ai-posting/PhoenixPostFlowScreen').then((module) => module.PhoenixPostFlowScreen),
    // Swiping the screen away would lose the photos without a question.
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.YMMSelection]: {
    load: () =>
      import('@/features/post-flow/vehicle/YearMakeModelSelectionNavigator').then(
        (module) => module.YearMakeModelSelectionNavigator,
      ),
    options: BottomSheetModalOptions,
  },
};
