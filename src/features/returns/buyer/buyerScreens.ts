import { C2CSelfResolutionScreenName } from '@/analytics/LDSelfResolutionAnalyticsController';
import { ReturnViewState } from '@/graphql/generated/schema';
import type { ReturnView } from '@/navigation/routes/shipping';

const { InspectAfterRequestingSelfResolution } = C2CSelfResolutionScreenName;

const screenNames = {
  [ReturnViewState.BuyerViewWaitingForInspection]: C2CSelfResolutionScreenName.SelfResolutionInspect,
  [ReturnViewState.BuyerViewBuyerRequestedReturn]: InspectAfterRequestingSelfResolution,
  [ReturnViewState.SellerViewSellerAcceptedReturn]: InspectAfterRequestingSelfResolution,
  [ReturnViewState.SellerViewSellerDeclinedReturn]: InspectAfterRequestingSelfResolution,
  [ReturnViewState.SellerViewBuyerRequestedReturnExpired]: InspectAfterRequestingSelfResolution,
  [ReturnViewState.SellerViewSellerAcceptedReturnExpired]: InspectAfterRequestingSelfResolution,
  [ReturnViewState.BuyerViewInspectionExpired]: C2CSelfResolutionScreenName.SelfResolutionLateInspect,
  [ReturnViewState.BuyerViewInspectionClosed]: C2CSelfResolutionScreenName.InspectAfterLooksGood,
  [ReturnViewState.BuyerViewBuyerProtectionClaimSubmitted]:
    C2CSelfResolutionScreenName.SelfResolutionEscalateLindora,
} as const;

const isBuyerState = (state: string | null | undefined): state is keyof typeof screenNames =>
  Object.hasOwn(screenNames, state ?? '');

export const screenNameFromReturnView = (view: ReturnView['returnView'] | undefined) =>
  isBuyerState(view) ? screenNames[view] : C2CSelfResolutionScreenName.Unknown;
