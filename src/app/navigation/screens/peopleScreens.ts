import {
  BottomSheetModalOptions,
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import {
  ProfileActionPath,
  ProfileRoute,
  RateUserActionPath,
  RateUserRoute,
  ReportRoute,
} from '@/navigation/routes/people';

/** Other people: profiles, ratings, reports. */
export const peopleScreens: ScreenTable = {
  [ProfileRoute.PublicProfile]: {
    signedOut: true,
    load: () => import('@/features/profile/PublicProfileScreen').then((module) => module.PublicProfileScreen),
    address: { path: ProfileActionPath.PublicProfile },
    identifiedBy: ['userId', 'vanityUserId'],
    options: PushPopStackAnimationOptions,
  },
  [ProfileRoute.ProfileContactBottomSheet]: {
    signedOut: true,
    load: () =>
      import('@/features/profile/contact/ProfileContactBottomSheetScreen').then(
        (module) => module.ProfileContactBottomSheetScreen,
      ),
    address: { path: ProfileActionPath.ProfileContact },
    options: BottomSheetModalOptions,
  },
  [ProfileRoute.ChangeUserProfilePhotoStack]: {
    load: () =>
      import('@/features/profile-image/change/ChangeUserProfilePhotoNavigator').then(
        (module) => module.ChangeUserProfilePhotoNavigator,
      ),
    address: {
      initialRouteName: ProfileRoute.ChangeUserProfilePhoto,
      screens: {
        [ProfileRoute.ChangeUserProfilePhoto]: { path: ProfileActionPath.ChangeUserProfilePhoto },
        [ProfileRoute.TakeUserProfilePhoto]: { path: ProfileActionPath.TakeUserProfilePhoto },
      },
    },
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.MerchantProfile]: {
    signedOut: true,
    load: () =>
      import('@/features/profile/merchant/MerchantProfileScreen').then(
        (module) => module.MerchantProfileScreen,
      ),
    address: { path: ProfileActionPath.MerchantProfile },
    identifiedBy: ['uuid', 'vanityMerchantId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.CarBuyerProfile]: {
    load: () =>
      import('@/features/car-buyer-profile/CarBuyerProfileEditScreen').then(
        (module) => module.CarBuyerProfileEditScreen,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.FollowingFollowers]: {
    signedOut: true,
    load: () =>
      import('@/features/profile/follow/FollowingFollowersScreen').then(
        (module) => module.FollowingFollowersScreen,
      ),
    identifiedBy: ['userId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.PublicProfileAutosDealerInventory]: {
    signedOut: true,
    load: () =>
      import('@/features/profile/inventory/PublicProfileAutosDealerInventoryScreen').then(
        (module) => module.PublicProfileAutosDealerInventoryScreen,
      ),
    identifiedBy: ['userId'],
    options: PushPopStackAnimationOptions,
  },
  [RateUserRoute.RateUser]: {
    load: () => import('@/features/rate-user/RateUserScreen').then((module) => module.RateUserScreen),
    address: { path: RateUserActionPath.RateTransaction },
    identifiedBy: ['listingId'],
    options: FullScreenModalOptions,
  },
  [ReportRoute.ReportStack]: {
    load: () => import('@/features/report/ReportNavigator').then((module) => module.ReportNavigator),
    options: FullScreenModalOptions,
  },
};
