import {
  BottomSheetModalOptions,
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PaywallRoute, PremiumActionPath, PremiumRoute } from '@/navigation/routes/premium';
import { PromotedProductsRoute, PromotedSell2xFasterRoute } from '@/navigation/routes/selling';

/** The membership, and what sellers buy for their listings. */
export const promotionScreens: ScreenTable = {
  [PremiumRoute.PremiumSubscriptionLandingPage]: {
    signedOut: true,
    load: () =>
      import('@/features/premium/landing/PremiumLandingPage').then((module) => module.PremiumLandingPage),
    address: {
      path: PremiumActionPath.PremiumSubscriptionLandingPage,
      query: ['source', 'pageTitle'],
    },
    options: FullScreenModalOptions,
  },
  [PremiumRoute.PremiumPurchaseConfirmationModal]: {
    load: () =>
      import('@/features/premium/purchased/PremiumPurchaseConfirmationModal').then(
        (module) => module.PremiumPurchaseConfirmationModal,
      ),
    options: FullScreenModalOptions,
  },
  [PremiumRoute.ManagePremium]: {
    load: () =>
      import('@/features/premium/ManageLindoraPremiumScreen').then(
        (module) => module.ManageLindoraPremiumScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [PaywallRoute.PaywallFullOptions]: {
    load: () =>
      import('@/features/paywall/PaywallFullOptionsScreen').then((module) => module.PaywallFullOptionsScreen),
    options: FullScreenModalOptions,
  },
  [PaywallRoute.PaywallSubscription]: {
    load: () => import('@/features/paywall/PaywallScreen').then((module) => module.PaywallScreen),
    address: { path: 'paywall/:categoryId' },
    options: FullScreenModalOptions,
  },
  [PaywallRoute.ForceUpsell]: {
    load: () =>
      import('@/features/paywall/upgrade/ForceUpsellScreen').then((module) => module.ForceUpsellScreen),
    options: FullScreenModalOptions,
  },
  [PaywallRoute.UpgradeAccount]: {
    load: () =>
      import('@/features/paywall/upgrade/UpgradeAccountScreen').then((module) => module.UpgradeAccountScreen),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.SellFasterStack]: {
    load: () =>
      import('@/features/promotions/sell-faster/LDSellFasterNavigator').then(
        (module) => module.LDSellFasterNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [PromotedSell2xFasterRoute.Sell2xFasterStack]: {
    load: () =>
      import('@/features/promotions/daily/Sell2xFasterNavigator').then(
        (module) => module.Sell2xFasterNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [PromotedProductsRoute.SellMoreSellFaster]: {
    load: () =>
      import('@/features/promotions/standalone/SellMoreSellFasterScreen').then(
        (module) => module.SellMoreSellFasterScreen,
      ),
    options: FullScreenModalOptions,
  },
  [PromotedProductsRoute.PromotedPopUp]: {
    signedOut: true,
    load: () =>
      import('@/features/promotions/info/PromotedInfoScreen').then((module) => module.PromotedInfoScreen),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.Congratulations]: {
    load: () =>
      import('@/features/promotions/congratulations/CongratulationsScreen').then(
        (module) => module.CongratulationsScreen,
      ),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.ManagePromotions]: {
    load: () =>
      import('@/features/promotions/manage/ManagePromotions').then((module) => module.ManagePromotions),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.PromotionResults]: {
    load: () =>
      import('@/features/promotions/results/PromotionResultsScreen').then(
        (module) => module.PromotionResultsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [FlowRoute.PromotionIntro]: {
    load: () =>
      import('@/features/promotions/intro/LDSellFasterFTUENavigator').then(
        (module) => module.LDSellFasterFTUENavigator,
      ),
    options: FullScreenModalOptions,
  },
};
