import { NOT_AVAILABLE_ROUTE, NotAvailableScreen } from '@/frame/NotAvailableScreen';
import {
  BottomSheetModalOptions,
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  firstScreenOptions,
  GalleryModalPushPopStackAnimationOptions,
  ListingDetailPushPopStackAnimationOptions,
  OnboardingStepOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import { addressesOf, type ScreenTable } from '@/frame/screenTable';
import { createAddressBook } from '@/navigation/links/AddressBook';
import {
  AccountSettingsRoute,
  AccountVerificationActionPath,
  AccountVerificationRoute,
  BusinessAccountRoute,
  BusinessPortalRoute,
  ConfirmCurrentEmailRoute,
  LegalPoliciesRoute,
  NotificationPreferenceActionPath,
  NotificationPreferenceRoute,
} from '@/navigation/routes/account';
import { CoreRoute, WebViewRoute } from '@/navigation/routes/core';
import {
  AutosActionPath,
  AutosRoute,
  ItemDetailActionPath,
  ItemDetailRoute,
  MotorsRoute,
} from '@/navigation/routes/itemDetail';
import { JobPostingRoute, JobsActionPath, JobsRoute } from '@/navigation/routes/jobs';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import {
  LocalEventPostingRoute,
  LocalEventsActionPath,
  LocalEventsRoute,
} from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import {
  MessagesRoute,
  NotificationsActionPath,
  NotificationsRoute,
  ShippingActionPath,
} from '@/navigation/routes/messages';
import { ActivationActionPaths, ActivationRoute, OnboardingRoute } from '@/navigation/routes/onboarding';
import {
  ProfileActionPath,
  ProfileRoute,
  RateUserActionPath,
  RateUserRoute,
  ReportRoute,
} from '@/navigation/routes/people';
import { RentalsActionPath, RentalsRoute } from '@/navigation/routes/rentals';
import {
  BrowseRoute,
  FavoritesActionPath,
  FavoritesRoute,
  FeedActionPath,
  FeedRoute,
  FilterRoute,
  ImageSearchRoute,
} from '@/navigation/routes/search';
import {
  MyListingsActionPath,
  MyListingsRoute,
  MyPostsRoute,
  PostflowPhoenixRoute,
} from '@/navigation/routes/selling';
import {
  ServicePostingActionPath,
  ServicePostingRoute,
  ServicesActionPath,
  ServicesRoute,
} from '@/navigation/routes/services';
import { adScreens } from './adScreens';
import { communityScreens } from './communityScreens';
import { dialogScreens } from './dialogScreens';
import { homeScreens } from './homeScreens';
import { promotionScreens } from './promotionScreens';
import { RootTabs } from './RootTabs';

/** The screens and flows that cover the tabs. A feature adds its own here, one entry each. */
export const rootScreens: ScreenTable = {
  [CoreRoute.RootBottomTab]: {
    signedOut: true,
    screen: RootTabs,
    options: firstScreenOptions,
    address: {
      screens: {
        [CoreRoute.HomeStackNavigator]: {
          initialRouteName: BrowseRoute.LandingPage,
          screens: addressesOf(homeScreens),
        },
        [NotificationsRoute.Inbox]: { path: NotificationsActionPath.Inbox },
        [MyPostsRoute.MyPostsTabNavigator]: {
          screens: {
            [MyListingsRoute.MyListings]: {
              path: MyListingsActionPath.MyListings,
              query: ['query', 'status', 'post_date'],
            },
            [ServicesRoute.MyServices]: { path: ServicesActionPath.MyServices },
          },
        },
      },
    },
  },
  [OnboardingRoute.OnboardingSearchLocation]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/OnboardingSearchLocationScreen').then(
        (module) => module.OnboardingSearchLocationScreen,
      ),
    options: firstScreenOptions,
  },
  [OnboardingRoute.OnboardingPushNotification]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/push/OnboardingPushNotificationScreen').then(
        (module) => module.OnboardingPushNotificationScreen,
      ),
    options: OnboardingStepOptions,
  },
  [OnboardingRoute.OnboardingPushNotificationOptedOut]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/push/OnboardingPushNotificationOptedOutScreen').then(
        (module) => module.OnboardingPushNotificationOptedOutScreen,
      ),
    options: OnboardingStepOptions,
  },
  [OnboardingRoute.OnboardingBuyerInterestSelection]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/interests/OnboardingBuyerInterestSelectionScreen').then(
        (module) => module.OnboardingBuyerInterestSelectionScreen,
      ),
    options: OnboardingStepOptions,
  },
  [ActivationRoute.SellerTutorial]: {
    signedOut: true,
    load: () =>
      import('@/features/seller-tutorial/SellerTutorialScreen').then((module) => module.SellerTutorialScreen),
    address: { path: ActivationActionPaths.SellerTutorial },
    options: FullScreenModalOptions,
  },
  [ActivationRoute.UserInterestSelection]: {
    signedOut: true,
    load: () =>
      import('@/features/onboarding/interests/UserInterestSelectionScreen').then(
        (module) => module.UserInterestSelectionScreen,
      ),
    address: { path: ActivationActionPaths.UserInterestSelection },
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.LocationPicker]: {
    signedOut: true,
    load: () =>
      import('@/domain/location/picker/SetLocationPickerScreen').then(
        (module) => module.SetLocationPickerScreen,
      ),
    options: FullScreenModalOptions,
  },
  [FilterRoute.AddProfileLocation]: {
    load: () =>
      import('@/features/profile-location/AddProfileLocationScreen').then(
        (module) => module.AddProfileLocationScreen,
      ),
    options: BottomSheetModalOptions,
  },
  [FlowRoute.Payments]: {
    load: () =>
      import('@/features/payments/LDPaymentsNavigator').then((module) => module.LDPaymentsNavigator),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PaymentAccount]: {
    load: () => import('@/features/payments/account/PaymentAccount').then((module) => module.PaymentAccount),
    address: { path: 'payments/accounts', query: ['selectedTab'] },
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.PaymentDetail]: {
    load: () =>
      import('@/features/payments/detail/PaymentDetailScreen').then((module) => module.PaymentDetailScreen),
    identifiedBy: ['paymentId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.PhotoPreview]: {
    signedOut: true,
    load: () =>
      import('@/features/photo-preview/PhotoPreviewScreen').then((module) => module.PhotoPreviewScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.Account]: {
    load: () => import('@/features/account/AccountScreen').then((module) => module.AccountScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AccountSettings]: {
    load: () =>
      import('@/features/account/settings/AccountSettingScreen').then(
        (module) => module.AccountSettingScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.UpdateName]: {
    load: () =>
      import('@/features/account-name-password/UpdateNameScreen').then((module) => module.UpdateNameScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.ProfileImageStack]: {
    load: () =>
      import('@/features/profile-image/LDProfileImageSelectionStackNavigator').then(
        (module) => module.LDProfileImageSelectionStackNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AccountPasswordChange]: {
    load: () =>
      import('@/features/account-name-password/AccountPasswordChangeScreen').then(
        (module) => module.AccountPasswordChangeScreen,
      ),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.VerifyPhone]: {
    load: () =>
      import('@/features/verify-phone/VerifyPhoneScreen').then((module) => module.VerifyPhoneScreen),
    address: { path: AccountVerificationActionPath.VerifyPhone, query: ['challengeId'] },
    options: PushPopStackAnimationOptions,
  },
  [AccountVerificationRoute.EnterCode]: {
    load: () => import('@/features/verify-phone/EnterCodeScreen').then((module) => module.EnterCodeScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.VerifyEmail]: {
    load: () =>
      import('@/features/verify-email/VerifyEmailScreen').then((module) => module.VerifyEmailScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AccountChallengeStack]: {
    load: () =>
      import('@/features/account-codes/LDAccountMFANavigator').then((module) => module.LDAccountMFANavigator),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.AccountVerificationStatus]: {
    load: () =>
      import('@/features/verification-status/AccountVerificationStatusScreen').then(
        (module) => module.AccountVerificationStatusScreen,
      ),
    options: FullScreenModalOptions,
  },
  [AccountVerificationRoute.AccountVerificationCompleted]: {
    load: () =>
      import('@/features/verification-status/AccountVerificationCompletedScreen').then(
        (module) => module.AccountVerificationCompletedScreen,
      ),
    options: FullScreenModalOptions,
  },
  [ImageSearchRoute.ImageSearch]: {
    signedOut: true,
    load: () =>
      import('@/features/search/image/ImageSearchScreen').then((module) => module.ImageSearchScreen),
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
  [LDNavigableRoute.ShippingOffer]: {
    load: () =>
      import('@/features/checkout/ShippingOfferScreen').then((module) => module.ShippingOfferScreen),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.EditOfferPrice]: {
    load: () =>
      import('@/features/checkout/EditOfferPriceScreen').then((module) => module.EditOfferPriceScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.AcceptDeclineOfferStack]: {
    load: () =>
      import('@/features/answer-offer/LDAcceptDeclineOfferNavigator').then(
        (module) => module.LDAcceptDeclineOfferNavigator,
      ),
    address: {
      screens: {
        [LDNavigableRoute.AcceptDeclineOffer]: {
          path: ShippingActionPath.AcceptDeclineOfferByListingId,
          alias: [ShippingActionPath.AcceptDeclineOfferByItemId],
        },
      },
    },
    options: FullScreenModalOptions,
  },
  [FlowRoute.BuyerReturn]: {
    load: () =>
      import('@/features/returns/buyer/LDBuyerSelfResolutionNavigator').then(
        (module) => module.LDBuyerSelfResolutionNavigator,
      ),
    address: {
      screens: { [LDNavigableRoute.InspectListing]: { path: ShippingActionPath.BuyerReturn } },
    },
    options: PushPopStackAnimationOptions,
  },
  [FlowRoute.SellerReturn]: {
    load: () =>
      import('@/features/returns/seller/LDSellerSelfResolutionNavigator').then(
        (module) => module.LDSellerSelfResolutionNavigator,
      ),
    address: {
      screens: { [LDNavigableRoute.BuyerRequestedRefund]: { path: ShippingActionPath.SellerReturn } },
    },
    options: PushPopStackAnimationOptions,
  },
  [FlowRoute.MerchantReturn]: {
    load: () =>
      import('@/features/returns/merchant/LDMerchantSelfResolutionNavigator').then(
        (module) => module.LDMerchantSelfResolutionNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.OrderConfirmation]: {
    load: () =>
      import('@/features/orders/OrderConfirmationScreen').then((module) => module.OrderConfirmationScreen),
    // What has been paid for can't be paid for again.
    options: { ...FullScreenModalOptions, gestureEnabled: false },
  },
  [LDNavigableRoute.OrderReceipt]: {
    load: () => import('@/features/orders/OrderReceiptScreen').then((module) => module.OrderReceiptScreen),
    address: { path: ShippingActionPath.OrderReceipt },
    identifiedBy: ['orderId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ShippingAddress]: {
    load: () =>
      import('@/features/checkout/ShippingAddressScreen').then((module) => module.ShippingAddressScreen),
    options: FullScreenModalOptions,
  },
  [JobsRoute.JobDetails]: {
    signedOut: true,
    load: () => import('@/features/jobs/details/JobDetailsScreen').then((module) => module.JobDetailsScreen),
    address: { path: JobsActionPath.JobDetails },
    identifiedBy: ['jobId'],
    options: PushPopStackAnimationOptions,
  },
  [JobsRoute.SimilarJobs]: {
    signedOut: true,
    load: () =>
      import('@/features/jobs/similar/SimilarJobsScreen').then((module) => module.SimilarJobsScreen),
    identifiedBy: ['jobId'],
    options: PushPopStackAnimationOptions,
  },
  [JobPostingRoute.JobPostingStack]: {
    signedOut: true,
    load: () =>
      import('@/features/jobs/posting/JobPostingNavigator').then((module) => module.JobPostingNavigator),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.PostJobFlowScreen]: {
    load: () =>
      import('@/features/jobs/posting/PostJobFlowScreen').then((module) => module.PostJobFlowScreen),
    options: BottomSheetModalOptions,
  },
  [JobsRoute.JobInterestPicker]: {
    load: () =>
      import('@/features/jobs/interests/JobInterestPickerScreen').then(
        (module) => module.JobInterestPickerScreen,
      ),
    options: FullScreenModalOptions,
  },
  [FavoritesRoute.Favorites]: {
    load: () =>
      import('@/features/saves/FavoritesTabNavigator').then((module) => module.FavoritesTabNavigator),
    options: PushPopStackAnimationOptions,
  },
  [FavoritesRoute.SavedItems]: {
    load: () => import('@/features/saves/items/SavedItemsScreen').then((module) => module.SavedItemsScreen),
    options: PushPopStackAnimationOptions,
  },
  [FavoritesRoute.SavedSearches]: {
    load: () =>
      import('@/features/saves/searches/SavedSearchesScreen').then((module) => module.SavedSearchesScreen),
    address: { path: FavoritesActionPath.SavedSearches },
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SearchAlertFeed]: {
    load: () =>
      import('@/features/saves/feeds/SearchAlertFeedScreen').then((module) => module.SearchAlertFeedScreen),
    address: { path: FeedActionPath.SearchAlertFeed, query: 'any' },
    identifiedBy: ['aid'],
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SimilarItemsFeed]: {
    signedOut: true,
    load: () =>
      import('@/features/saves/feeds/SimilarItemsFeedScreen').then((module) => module.SimilarItemsFeedScreen),
    identifiedBy: ['discussionId', 'listingId'],
    options: PushPopStackAnimationOptions,
  },
  [FeedRoute.SimilarItemsAlertFeed]: {
    load: () =>
      import('@/features/saves/feeds/SimilarItemsAlertFeedScreen').then(
        (module) => module.SimilarItemsAlertFeedScreen,
      ),
    address: { path: FeedActionPath.SimilarItemsAlertFeed, query: 'any' },
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.ListingSavedListsModel]: {
    load: () =>
      import('@/features/saves/sheet/ListingSavedListsModalScreen').then(
        (module) => module.ListingSavedListsModalScreen,
      ),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.CreateSavedListScreen]: {
    load: () =>
      import('@/features/saves/sheet/CreateSavedListScreen').then((module) => module.CreateSavedListScreen),
    options: BottomSheetModalOptions,
  },
  [FilterRoute.FiltersStack]: {
    signedOut: true,
    load: () => import('@/features/filters/FeedFilterNavigator').then((module) => module.FeedFilterNavigator),
    options: BottomSheetModalOptions,
    isLikelyNext: true,
  },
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
  [LegalPoliciesRoute.TermsAndPolicies]: {
    signedOut: true,
    load: () =>
      import('@/features/terms/TermsAndPoliciesScreen').then((module) => module.TermsAndPoliciesScreen),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.CertaloVerify]: {
    load: () =>
      import('@/features/identity-verification/CertaloVerifyScreen').then(
        (module) => module.CertaloVerifyScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [LDNavigableRoute.VanityUrl]: {
    load: () =>
      import('@/features/profile-link/AccountVanityUrlScreen').then(
        (module) => module.AccountVanityUrlScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.BlockedUsers]: {
    load: () =>
      import('@/features/blocked-users/BlockedUsersScreen').then((module) => module.BlockedUsersScreen),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.AccountDeactivationDeletionStack]: {
    // Its last screens are for people who have just been signed out.
    signedOut: true,
    load: () =>
      import('@/features/account-closing/AccountDeactivationDeletionNavigator').then(
        (module) => module.AccountDeactivationDeletionNavigator,
      ),
    options: PushPopStackAnimationOptions,
  },
  [AccountSettingsRoute.PrivacySettings]: {
    load: () =>
      import('@/features/account/privacy/PrivacySettingsScreen').then(
        (module) => module.PrivacySettingsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [NotificationPreferenceRoute.PreferenceCenter]: {
    load: () =>
      import('@/features/notification-preferences/UserNotificationsPreferencesScreen').then(
        (module) => module.UserNotificationsPreferencesScreen,
      ),
    address: { path: NotificationPreferenceActionPath.PreferenceCenter },
    options: PushPopStackAnimationOptions,
  },
  [NotificationPreferenceRoute.PreferenceModal]: {
    load: () =>
      import('@/features/notification-preferences/NotificationPreferencesModalScreen').then(
        (module) => module.NotificationPreferencesModalScreen,
      ),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.PostStack]: {
    load: () =>
      import('@/features/post-flow/LDPostFlowNavigator').then((module) => module.LDPostFlowNavigator),
    options: FullScreenModalOptions,
  },
  [PostflowPhoenixRoute.PhoenixPostFlow]: {
    load: () =>
      import('@/features/ai-posting/PhoenixPostFlowScreen').then((module) => module.PhoenixPostFlowScreen),
    // A swipe would lose the photos without a question.
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.YMMSelection]: {
    load: () =>
      import('@/features/post-flow/vehicle/YearMakeModelSelectionNavigator').then(
        (module) => module.YearMakeModelSelectionNavigator,
      ),
    options: BottomSheetModalOptions,
  },
  [ServicesRoute.ServiceDetail]: {
    signedOut: true,
    load: () =>
      import('@/features/services/detail/ServiceDetailScreen').then((module) => module.ServiceDetailScreen),
    options: PushPopStackAnimationOptions,
  },
  [ServicesRoute.ServiceReviews]: {
    signedOut: true,
    load: () =>
      import('@/features/services/detail/reviews/ServiceReviewsScreen').then(
        (module) => module.ServiceReviewsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [ServicePostingRoute.ServicePostingStack]: {
    load: () =>
      import('@/features/services/posting/ServicePostingNavigator').then(
        (module) => module.ServicePostingNavigator,
      ),
    address: { path: ServicePostingActionPath.ServicePosting },
    options: FullScreenModalOptions,
  },
  [MessagesRoute.Discussion]: {
    load: () => import('@/features/chat/DiscussionScreen').then((module) => module.DiscussionScreen),
    address: {
      path: 'chat/:discussionId?',
      query: ['listingId', 'otherUserId', 'associatedId', 'associatedIdType'],
    },
    identifiedBy: ['discussionId', 'listingId', 'otherUserId'],
    options: PushPopStackAnimationOptions,
    isLikelyNext: true,
  },
  [MessagesRoute.SuggestMeetup]: {
    load: () => import('@/features/meetup/MeetupScreen').then((module) => module.MeetupScreen),
    options: FullScreenModalOptions,
  },
  [MessagesRoute.StartChat]: {
    load: () => import('@/features/start-chat/StartChatScreen').then((module) => module.StartChatScreen),
    options: BottomSheetModalOptions,
  },
  [NotificationsRoute.Notifications]: {
    load: () => import('@/features/inbox/NotificationsScreen').then((module) => module.NotificationsScreen),
    address: { path: NotificationsActionPath.Notifications },
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.InboxPinnedMessages]: {
    load: () =>
      import('@/features/inbox/InboxPinnedMessagesScreen').then((module) => module.InboxPinnedMessagesScreen),
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.GroupedInboxAlerts]: {
    load: () =>
      import('@/features/inbox/GroupedInboxAlertsScreen').then((module) => module.GroupedInboxAlertsScreen),
    identifiedBy: ['listingId'],
    options: PushPopStackAnimationOptions,
  },
  [NotificationsRoute.InboxSortOptions]: {
    load: () => import('@/features/inbox/sort/InboxSortScreen').then((module) => module.InboxSortScreen),
    options: BottomSheetModalOptions,
  },
  [LDNavigableRoute.AuthStack]: {
    signedOut: true,
    load: () => import('@/features/auth/AuthStackNavigator').then((module) => module.AuthStackNavigator),
    options: FullScreenModalOptions,
    isLikelyNext: true,
  },
  [LDNavigableRoute.Captcha]: {
    signedOut: true,
    load: () => import('@/features/auth/captcha/CaptchaScreen').then((module) => module.CaptchaScreen),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.InlineChallengeStack]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/inline-challenge/InlineChallengeNavigator').then(
        (module) => module.InlineChallengeNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [ConfirmCurrentEmailRoute.ConfirmCurrentEmailStack]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/confirm-email/ConfirmCurrentEmailNavigator').then(
        (module) => module.ConfirmCurrentEmailNavigator,
      ),
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.AcceptTermsOfService]: {
    load: () => import('@/features/auth/terms/AcceptTermsScreen').then((module) => module.AcceptTermsScreen),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.JwtTokenRefreshFailed]: {
    signedOut: true,
    load: () =>
      import('@/features/auth/session-ended/JwtTokenRefreshFailedScreen').then(
        (module) => module.JwtTokenRefreshFailedScreen,
      ),
    options: ForcedFullScreenModalOptions,
  },
  [LDNavigableRoute.UpdateApp]: {
    signedOut: true,
    load: () => import('@/features/app-upgrade/ForcedAppUpgrade').then((module) => module.ForcedAppUpgrade),
    options: ForcedFullScreenModalOptions,
  },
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
  [LocalEventsRoute.LocalEventsDetails]: {
    signedOut: true,
    load: () =>
      import('@/features/local-events/detail/LocalEventDetailScreen').then(
        (module) => module.LocalEventDetailScreen,
      ),
    address: { path: LocalEventsActionPath.LocalEventsDetails },
    identifiedBy: ['id'],
    options: PushPopStackAnimationOptions,
  },
  [LocalEventPostingRoute.LocalEventPostingStack]: {
    load: () =>
      import('@/features/local-events/posting/LocalEventPostingNavigator').then(
        (module) => module.LocalEventPostingNavigator,
      ),
    options: ForcedFullScreenModalOptions,
  },
  [LocalNewsRoute.LocalNewsWebView]: {
    signedOut: true,
    load: () =>
      import('@/features/local-news/LocalNewsWebViewScreen').then((module) => module.LocalNewsWebViewScreen),
    options: FullScreenModalOptions,
  },
  [WebViewRoute.WebView]: {
    signedOut: true,
    load: () => import('@/frame/webview/WebViewScreen').then((module) => module.WebViewScreen),
    identifiedBy: ['url'],
    options: FullScreenModalOptions,
  },
  ...communityScreens,
  ...promotionScreens,
  ...adScreens,
  ...dialogScreens,
  [NOT_AVAILABLE_ROUTE]: { signedOut: true, screen: NotAvailableScreen },
};

export const addresses = createAddressBook(CoreRoute.RootBottomTab, addressesOf(rootScreens));
