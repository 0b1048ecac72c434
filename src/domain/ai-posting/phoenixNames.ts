import { ownNames, type ValueOf } from '@/analytics/ownNames';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';

export const PhoenixPostFlowScreenNames = {
  PostFlowScreen: PostflowPhoenixRoute.PhoenixPostFlow,
  PostFlowItemForm: PostflowPhoenixRoute.PostFlowItemForm,
  PostFlowSuccess: 'PostFlowSuccess',
  PostFlowPaywall: PostflowPhoenixRoute.PostFlowPaywall,
  LocationScreen: 'PhoenixLocationSelection',
  OnboardingScreen: 'PhoenixOnboardingScreen',
  UnsupportedCategoryScreen: 'PhoenixInvalidCategory',
  ProhibitedPostScreen: 'PhoenixProhibitedPost',
} as const;

export const PhoenixPostFlowEventNames = { UIEvent: 'phoenix_ui_event' } as const;

export const PhoenixPostFlowElementNames = ownNames(
  'BetaToggle',
  'ClearAll',
  'ImageCapture',
  'ImageGallery',
  'ImageThumbnail',
  'PaywallInfoAlert',
  'PaywallOptionRadioButton',
  'PaywallOptions',
  'PaywallCTAButton',
  'PostItemBottomSheet',
  'PostItemCategoryField',
  'PostItemConditionField',
  'PostItemConfirmButton',
  'PostItemDescriptionField',
  'PostItemLocationField',
  'PostItemPriceField',
  'PostItemPriceTooltip',
  'PostItemTitleField',
  'PostItemSuccessBottomSheet',
  'PostItemSuccessPromote',
  'PostItemSuccessManageListings',
  'PostItemPaymentButton',
  'ProhibitedContinueAnyway',
  'Fallback',
  'GetMyLocation',
  'ZipCodeEntered',
  'TryItNow',
  'OSCameraPermissions',
  'CameraAccess',
  'Onboarding',
  'Prohibited',
  'UnsupportedCategory',
);
export type PhoenixPostFlowElementName = ValueOf<typeof PhoenixPostFlowElementNames>;

export const PhoenixPostFlowParamsNames = {
  PostItemBottomSheetMini: 'Mini',
  PostItemBottomSheetExtended: 'Extended',
  PaywallPostOnly: 'PaywallPostOnly',
  PaywallPostAndSubscribe: 'PostAndSubscribe',
} as const;

/** Reasons why people leave posting camera first and go on step by step. */
export const PhoenixPostFlowFallbackReasons = ownNames(
  'UnsupportedCategory',
  'CameraRollComingSoon',
  'BetaToggle',
);
export type PhoenixPostFlowFallbackReason = ValueOf<typeof PhoenixPostFlowFallbackReasons>;
