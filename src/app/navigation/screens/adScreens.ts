import { BottomSheetModalOptions, FullScreenModalOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { AdsActionPath, AdsRoute } from '@/navigation/routes/premium';

/** What ads open over the other screens. */
export const adScreens: ScreenTable = {
  [AdsRoute.InterstitialAd]: {
    signedOut: true,
    load: () => import('@/features/ads/InterstitialAdScreen').then((module) => module.InterstitialAdScreen),
    options: FullScreenModalOptions,
  },
  [AdsRoute.OfferWall]: {
    signedOut: true,
    load: () => import('@/features/ads/offer-wall/OfferWallScreen').then((module) => module.OfferWallScreen),
    address: { path: AdsActionPath.OfferWall },
    options: FullScreenModalOptions,
  },
  [AdsRoute.AdPrivacyPrompt]: {
    signedOut: true,
    load: () => import('@/features/ads/AdPrivacyPromptModal').then((module) => module.AdPrivacyPromptModal),
    options: BottomSheetModalOptions,
  },
};
