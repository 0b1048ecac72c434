import type { FollowScreenIdentifier } from '@/analytics/account/accountNames';
import type { AuthScreenContext } from '@/analytics/auth/authNames';
import type { ListingView } from '@/data/transforms/transformListingDetail';
import type { AccountChallenge, EmailedChallenge } from './accountChallenge';
import type { PaymentMethodChoice } from './payments';
import { route } from './route';
import type { SavedListForm } from './search';
import type {
  AcceptedOfferParams,
  AcceptedReturn,
  ClaimedOrder,
  ClaimReasonParams,
  ClaimView,
  MakeOfferParams,
  OfferPriceParams,
  OrderView,
  ReturnView,
  SentClaimParams,
  ShippingAddressParams,
  ShippingOfferParams,
} from './shipping';

/** Coordinates as numbers, or as texts where the server writes them so. */
interface ItemLocation {
  latitude?: number | string | null;
  longitude?: number | string | null;
}

export interface VerifyEmailParams {
  /** E-mail address of the account. */
  email?: string;
  /** The address is confirmed already: the screen offers to change it. */
  verified?: boolean;
  /** Called when people have read that a mail is on its way. */
  onComplete?: () => void;
  context?: AuthScreenContext;
}

/** An item's photos, and what can be done about the item: a button for each callback. */
export interface PhotoGalleryParams {
  photos: NonNullable<ListingView['photos']>;
  startIndex: number;
  listingId?: string | null;
  sellerType?: string | null;
  originScreenName?: string;
  /** Called with each photo shown, so that the page is at the same one however the gallery is left. */
  dismissedOnIndex: (index: number) => void;
  dismissedWithAsk?: () => void;
  dismissedWithChat?: () => void;
  dismissedWithMakeOffer?: () => void;
  dismissedWithBuyNow?: () => void;
  dismissedWithCall?: () => void;
}

/**
 * Screens and dialogs that code anywhere opens through the router.
 *
 * A name tells where its screen sits: "/auth/log-in" is a screen of the stack "/auth". The router opens the
 * enclosing stacks by these leading parts when they aren't on screen yet.
 */
export const LDNavigableRoute = {
  // Signing in
  AuthStack: '/auth',
  AuthLanding: '/auth/landing',
  AuthEmailLanding: '/auth/email',
  AuthLogin: '/auth/log-in',
  AuthSignup: '/auth/sign-up',
  AuthGetUserEmail: '/auth/your-email',
  AuthMultifactor: '/auth/second-step',
  PasswordReset: '/auth/password-reset',
  AdPrivacyPreferencesScreen: '/auth/ad-privacy',
  AcceptTermsOfService: '/accept-terms',
  JwtTokenRefreshFailed: '/session-ended',
  Captcha: '/captcha',
  InlineChallengeStack: '/inline-challenge',
  InlineChallengeLanding: '/inline-challenge/landing',
  InlineChallengeOTPInput: '/inline-challenge/code',
  InlineChallengeCongrats: '/inline-challenge/done',
  InlineChallengeTryAgainDialog: '/try-challenge-again',

  // Account
  Account: '/account',
  AccountSettings: '/AccountSettings',
  AccountPasswordChange: '/change-password',
  UpdateName: '/update-name',
  VerifyEmail: route<VerifyEmailParams>('/verify-email'),
  CertaloVerify: '/verify-identity',
  VanityUrl: '/profile-link',
  AccountChallengeStack: '/account-challenge',
  OTPChallenge: route<AccountChallenge>('/account-challenge/code'),
  EmailChallengeInfo: route<AccountChallenge>('/account-challenge/by-email'),
  AccountPhoneNumber: route<AccountChallenge>('/account-challenge/phone-number'),
  EmailChallenge: route<EmailedChallenge>('/account-challenge/email-code'),
  ProfileAvatar: route<{ avatarUri: string; alt?: string }>('/profile-avatar'),
  ProfileImageStack: '/profile-photo',
  ProfileImageSelect: '/profile-photo/select',
  AccountProfileCameraRoll: '/profile-photo/camera',
  AccountProfileImagePicker: '/profile-photo/library',

  // People
  FollowingFollowers: route<{
    userId: string;
    userName?: string;
    selectedTabProp?: keyof typeof FollowScreenIdentifier;
  }>('/following-followers'),
  MerchantProfile: '/merchant-profile',
  PublicProfileAutosDealerInventory: route<{
    userId: string | number;
    title?: string | null;
    /** Hides prices: such dealers tell them on the phone only. */
    isSubPrimeDealer?: boolean | null;
    isBusinessAccount?: boolean;
  }>('/dealer-inventory'),
  CarBuyerProfile: route<{
    /** Listing of the car; an item id will do as well. */
    listingId?: string;
    itemId?: string;
    /** Sends the profile to the dealer; otherwise it is only saved. */
    sendToDealer?: boolean;
    /** Reminds people later if they leave without saving. */
    nudgeOnCancel?: boolean;
  }>('/car-buyer-profile'),

  // Listings
  ListingDetailMap: route<{ itemLocation: ItemLocation }>('/listing-map'),
  PhotoGalleryModal: route<PhotoGalleryParams>('/photo-gallery'),
  /** `alt` tells what the photo shows. */
  PhotoPreview: route<{ photoUri: string; alt?: string }>('/photo-preview'),
  MakeOffer: route<MakeOfferParams>('/make-offer'),
  /** Why an ad is reported: a screen of the report's own stack. */
  ReportAd: route<{ adId: string }>('/report/ad'),
  /** One saved list for those who know only its id and name. */
  SavedListings: route<{
    savedList: { savedListId: string; savedListName?: string; isQuickSave?: boolean };
  }>('/saved-listings'),
  ListingSavedListsModel: route<{
    listingId: string;
    /** Called once the sheet has closed, if the listing was saved or removed, with its number of lists. */
    onClosed?: (isSaved: boolean, savedListCount: number) => void;
  }>('/save-to-list'),
  CreateSavedListScreen: route<SavedListForm & { handleLeftButtonClick?: () => void }>('/create-saved-list'),
  /** The same form under a title of its own; it renames lists, too. */
  CreateSavedListModel: route<Partial<SavedListForm> & { title?: string }>('/new-saved-list'),

  // Posting
  PostStack: '/listing-post',
  PostStackShadowForModalPostFlowTab: 'PostTab',
  PostFlowStepsStack: '/listing-post/steps',
  PostFlowStep1: '/listing-post/steps/photo',
  PostFlowStep2: '/listing-post/steps/details',
  PostFlowStep3: '/listing-post/steps/price',
  PostFlowStep4: '/listing-post/steps/delivery',
  PostFlowStep5: '/listing-post/steps/review',
  PostFlowStepPurchasePost: '/listing-post/steps/purchase',
  PostFlowImagePicker: '/listing-post/library',
  PostFlowCameraRoll: '/listing-post/camera',
  PostFlowPhotoEdit: '/listing-post/edit-photo',
  PostFlowCoverPhotoEdit: '/listing-post/edit-cover-photo',
  PostFlowShippingFTUE: '/listing-post/how-shipping-works',
  PostFlowPurchasePostModal: '/listing-post/purchase-options',
  PostJobFlowScreen: '/job-post',
  YMMSelection: '/ymm',
  YMMSelectionYear: '/ymm/year',
  YMMSelectionMake: '/ymm/make',
  YMMSelectionModel: '/ymm/model',

  // Selling and promoting
  Selling: '/selling',
  SellingItemDashboard: '/selling-dashboard',
  /** Takes a listing, whose `id` counts, or an item id. */
  ItemPerformance: route<{ listing?: { id?: string | null }; listingId?: string }>('/item-performance'),
  Congratulations: '/congratulations',
  ManagePromotions: '/manage-promotions',
  SellFasterStack: '/sell-faster',
  SellFaster: '/sell-faster/promote',
  SellFasterSubscription: '/sell-faster/subscription',
  PromotionResults: '/promotion-results',
  PromotionFTUEScreenOne: '/promotion-intro/one',
  PromotionFTUEScreenTwo: '/promotion-intro/two',

  // Payments
  /** How the user pays and is paid, and what was bought and sold. */
  PaymentAccount: route<{ selectedTab?: 'transactions' }>('/payment-account'),
  AddPaymentMethod: route<PaymentMethodChoice>('/payments/add-card'),
  SelectPaymentMethod: route<PaymentMethodChoice>('/payments/select-method'),
  AddDebitDepositMethod: '/payments/add-debit-deposit',
  AddDebitDepositMethodReplace: '/payments/replace-debit-deposit',
  AddBankDepositMethod: '/payments/add-bank-deposit',
  AddBankDepositMethodReplace: '/payments/replace-bank-deposit',
  FastDeposit: '/payments/fast-deposit',
  KYC1: '/payments/identity-name',
  KYC2: '/payments/identity-address',
  KYC3: '/payments/identity-number',
  /** What a seller hears about one shipped sale. */
  PaymentDetail: route<{ paymentId: string; originScreenName?: string }>('/payment-detail'),

  // Shipping, orders and returns
  ShippingOffer: route<ShippingOfferParams>('/shipping-offer'),
  ShippingAddress: route<ShippingAddressParams>('/shipping-address'),
  EditOfferPrice: route<OfferPriceParams>('/edit-offer-price'),
  AcceptDeclineOfferStack: '/answer-offer',
  AcceptDeclineOffer: route<{ listingId?: string; itemId?: string; discussionId?: string; buyerId: string }>(
    '/answer-offer/decide',
  ),
  ShippingSellerConfirm: route<AcceptedOfferParams>('/answer-offer/confirm'),
  ShippingTimeToShip: route<{ sellerId?: string; listingId?: string | null }>('/answer-offer/time-to-ship'),
  OrderConfirmation: route<{ listing: ShippingOfferParams['listing']; order: OrderView }>(
    '/order-confirmation',
  ),
  OrderReceipt: route<{ orderId: string }>('/order-receipt'),
  InspectListing: route<{ returnId: string }>('/buyer-return/inspect'),
  RequestRefund: route<{ returnView: ReturnView }>('/buyer-return/request-refund'),
  BuyerRequestedRefund: route<{ returnId: string }>('/seller-return/requested'),
  SellerAcceptedRefund: route<{ returnView: AcceptedReturn }>('/seller-return/accepted'),
  SellerDeclinedRefund: route<{ returnView: ReturnView }>('/seller-return/declined'),
  MerchantRefundEligibility: route<ClaimedOrder>('/merchant-return/eligibility'),
  RequestMerchantRefund: route<ClaimedOrder & { claim: ClaimView }>('/merchant-return/reason'),
  RequestMerchantRefundDescription: route<ClaimReasonParams>('/merchant-return/description'),
  MerchantRefundRequestSubmitted: route<SentClaimParams>('/merchant-return/submitted'),
  MerchantRefundWindowExpiredScreen: route<ClaimedOrder & { claim: ClaimView }>('/merchant-return/expired'),
  MerchantBPCSubmitted: route<ClaimedOrder & { claim: ClaimView }>('/merchant-return/claim-submitted'),
  MerchantBPCDenied: route<ClaimedOrder & { claim: ClaimView }>('/merchant-return/claim-denied'),

  // Dialogs and helpers that any screen may open
  AffirmRejectDialog: '/affirm-reject-dialog',
  ErrorDialog: '/error-dialog',
  PermissionsDialog: '/permissions-dialog',
  LocationPicker: '/location-picker',
  /** Addresses of the app in the two stores. */
  UpdateApp: route<{ iosAppStoreUrl: string; androidPlayStoreUrl: string }>('/update-app'),
  CloseWebview: '/close-webview',
  AppStoreReview: '/app-store-review',
} as const;

/** Root-level stacks that nobody opens by their own name: their screens' names begin with it. */
export const FlowRoute = {
  AccountChallenge: '/account-challenge',
  BuyerReturn: '/buyer-return',
  MerchantReturn: '/merchant-return',
  Payments: '/payments',
  PromotionIntro: '/promotion-intro',
  SellerReturn: '/seller-return',
  YearMakeModel: '/ymm',
} as const;
