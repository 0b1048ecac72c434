import { C2CSelfResolutionScreenName } from '@/analytics/LDSelfResolutionAnalyticsController';
import { ReturnViewState } from '@/graphql/generated/schema';
import type { ReturnView } from '@/navigation/routes/shipping';

const screenNames = {
  [ReturnViewState.SellerViewBuyerRequestedReturn]:
    C2CSelfResolutionScreenName.SelfResolutionSellerViewsPendingRefund,
  [ReturnViewState.SellerViewSellerAcceptedReturn]:
    C2CSelfResolutionScreenName.SelfResolutionSellerViewsAcceptedRefund,
  [ReturnViewState.SellerViewSellerDeclinedReturn]:
    C2CSelfResolutionScreenName.SelfResolutionSellerViewsDeclinedRefund,
  [ReturnViewState.SellerViewBuyerRequestedReturnExpired]:
    C2CSelfResolutionScreenName.SelfResolutionSellerViewsExpiredRefund,
  [ReturnViewState.SellerViewSellerAcceptedReturnExpired]:
    C2CSelfResolutionScreenName.SelfResolutionSellerViewsAcceptedRefundExpired,
} as const;

const isSellerState = (state: string | null | undefined): state is keyof typeof screenNames =>
  Object.hasOwn(screenNames, state ?? '');

export const screenNameFromReturnView = (view: ReturnView['returnView'] | undefined) =>
  isSellerState(view) ? screenNames[view] : C2CSelfResolutionScreenName.Unknown;
