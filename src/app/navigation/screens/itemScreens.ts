import {
  FullScreenModalOptions,
  GalleryModalPushPopStackAnimationOptions,
  ListingDetailPushPopStackAnimationOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import {
  AutosActionPath,
  AutosRoute,
  ItemDetailActionPath,
  ItemDetailRoute,
  MotorsRoute,
} from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** An item, and what its page opens. */
export const itemScreens: ScreenTable = {
  [LDNavigableRoute.PhotoPreview]: {
    signedOut: true,
    load: () =>
      import('@/features/photo-preview/PhotoPreviewScreen').then((module) => module.PhotoPreviewScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.ProfileAvatar]: {
    signedOut: true,
    load: () =>
      import('@/features/photo-preview/ProfileAvatarModal').then((module) => module.ProfileAvatarModal),
    options: FullScreenModalOptions,
  },
  [ItemDetailRoute.ItemDetail]: {
    signedOut: true,
    load: () => import('@/features/item-detail/ItemDetailScreen').then((module) => module.ItemDetailScreen),
    address: { path: ItemDetailActionPath.ItemDetail },
    identifiedBy: ['listingId'],
    options: ListingDetailPushPopStackAnimationOptions,
    isLikelyNext: true,
  },
  [LDNavigableRoute.PhotoGalleryModal]: {
    signedOut: true,
    load: () =>
      import('@/features/item-detail/gallery/PhotoGalleryModal').then((module) => module.PhotoGalleryModal),
    options: GalleryModalPushPopStackAnimationOptions,
  },
  [MotorsRoute.EstimatePaymentCalculator]: {
    signedOut: true,
    load: () =>
      import('@/features/item-detail/estimate/ListingEstimateCalculatorScreen').then(
        (module) => module.ListingEstimateCalculatorScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [AutosRoute.AutosStartVerifiedCheckout]: {
    load: () =>
      import('@/features/verified-checkout/AutosStartVerifiedCheckoutScreen').then(
        (module) => module.AutosStartVerifiedCheckoutScreen,
      ),
    address: { path: AutosActionPath.AutosStartVerifiedCheckout },
    identifiedBy: ['discussionId', 'listingId'],
    options: FullScreenModalOptions,
  },
  [AutosRoute.AutosVerifiedCheckout]: {
    load: () =>
      import('@/features/verified-checkout/AutosVerifiedCheckoutScreen').then(
        (module) => module.AutosVerifiedCheckoutScreen,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.ListingDetailMap]: {
    signedOut: true,
    load: () => import('@/features/listing-map/ListingMapScreen').then((module) => module.ListingMapScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.MakeOffer]: {
    load: () => import('@/features/make-offer/MakeOfferScreen').then((module) => module.MakeOfferScreen),
    options: FullScreenModalOptions,
  },
};
