import {
  FullScreenModalOptions,
  ListingDetailPushPopStackAnimationOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { RentalsActionPath, RentalsRoute } from '@/navigation/routes/rentals';

/** Rentals. */
export const rentalScreens: ScreenTable = {
  [RentalsRoute.RentalDetail]: {
    signedOut: true,
    load: () =>
      import('@/features/rentals/detail/RentalDetailScreen').then((module) => module.RentalDetailScreen),
    address: { path: RentalsActionPath.RentalDetails },
    identifiedBy: ['id'],
    options: ListingDetailPushPopStackAnimationOptions,
  },
  [RentalsRoute.RentalDetailFloorPlan]: {
    signedOut: true,
    load: () =>
      import('@/features/rentals/detail/RentalDetailFloorPlanScreen').then(
        (module) => module.RentalDetailFloorPlanScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [RentalsRoute.RentalDetailGallery]: {
    signedOut: true,
    load: () =>
      import('@/features/rentals/detail/RentalDetailGalleryScreen').then(
        (module) => module.RentalDetailGalleryScreen,
      ),
    options: FullScreenModalOptions,
  },
  [RentalsRoute.RentalDetailMap]: {
    signedOut: true,
    load: () =>
      import('@/features/rentals/detail/RentalDetailMapScreen').then(
        (module) => module.RentalDetailMapScreen,
      ),
    options: FullScreenModalOptions,
  },
  [RentalsRoute.SavedRentals]: {
    load: () =>
      import('@/features/rentals/saved/SavedRentalsScreen').then((module) => module.SavedRentalsScreen),
    options: PushPopStackAnimationOptions,
  },
};
