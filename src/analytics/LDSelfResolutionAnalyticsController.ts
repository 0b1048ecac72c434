import { logEvent } from './logEvent';
import { ownNames, type ValueOf } from './ownNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from './uiEvent';

/** A purchase that went wrong between two private persons. */
export const C2CSelfResolutionScreenName = ownNames(
  'InspectAfterLooksGood',
  'SelfResolutionInspect',
  'SelfResolutionRequestRefund',
  'InspectAfterRequestingSelfResolution',
  'SelfResolutionLateInspect',
  'GetHelpLindora',
  'SelfResolutionEscalateLindora',
  'SelfResolutionSellerViewsPendingRefund',
  'SelfResolutionSellerAcceptsRefund',
  'SelfResolutionSellerViewsAcceptedRefund',
  'SelfResolutionSellerDeclinesRefund',
  'SelfResolutionSellerViewsDeclinedRefund',
  'SelfResolutionSellerViewsExpiredRefund',
  'SelfResolutionSellerViewsAcceptedRefundExpired',
  'Unknown',
);

/** A purchase from a merchant that went wrong. */
export const B2CSelfResolutionScreenName = ownNames(
  'RequestRefundfromMerchant',
  'RequestRefundfromMerchantReasonEntry',
  'RequestRefundfromMerchantSent',
  'RequestRefundfromMerchantTooLate',
  'RequestRefundfromMerchantAfterClaim',
  'RequestRefundfromMerchantClaimDenied',
);

type ScreenName = ValueOf<typeof C2CSelfResolutionScreenName> | ValueOf<typeof B2CSelfResolutionScreenName>;

export const SelfResolutionElementName = ownNames(
  'Close',
  'Cancel',
  'ItemDetail',
  'RequestRefund',
  'LooksGood',
  'WhatsNext',
  'GotIt',
  'RateSeller',
  'LearnMore',
  'Back',
  'SubmitBPC',
  'Submit',
  'Decline',
  'Accept',
  'Next',
  'Account',
  'GetHelp',
  'PleaseWait',
  'HowClaimsWork',
);
export type SelfResolutionElementName = ValueOf<typeof SelfResolutionElementName>;

export const SelfResolutionUserRoleType = { Buyer: 'buyer', Seller: 'seller' } as const;
export type SelfResolutionUserRoleType = ValueOf<typeof SelfResolutionUserRoleType>;

const track =
  (actionType: AnalyticsActionType, chosenItem?: string) =>
  (
    elementName: SelfResolutionElementName,
    screenName: ScreenName,
    userRole: SelfResolutionUserRoleType,
    elementType: AnalyticsElementType = AnalyticsElementType.Button,
  ): void =>
    logEvent('shipped_item_resolution_ui_event', {
      ...buildUIEventParams(screenName, elementName, elementType, actionType),
      user_role: userRole,
      list_item_chosen: chosenItem,
    });

export const LDSelfResolutionAnalyticsController = {
  trackSelfResolutionUIEventShow: track(AnalyticsActionType.Show),
  trackSelfResolutionUIEventClick: track(AnalyticsActionType.Click),

  trackB2CReturnReasonChosenNextButtonClickEvent: (reason: string): void =>
    track(AnalyticsActionType.Click, reason)(
      SelfResolutionElementName.Next,
      B2CSelfResolutionScreenName.RequestRefundfromMerchant,
      SelfResolutionUserRoleType.Buyer,
    ),
};
