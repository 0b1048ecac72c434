import type { ComponentType } from 'react';
import { ReturnViewState } from '@/graphql/generated/schema';
import type { ReturnView } from '@/navigation/routes/shipping';
import { PageBody } from '../PageBody';
import { BuyerListingHeader } from './BuyerListingHeader';
import { BuyerProtectionClaimSubmittedView } from './BuyerProtectionClaimSubmittedView';
import { BuyerRequestedRefundView } from './BuyerRequestedRefundView';
import { InspectionClosedView } from './InspectionClosedView';
import { InspectionExpiredView } from './InspectionExpiredView';
import { RefundAcceptedView } from './RefundAcceptedView';
import { RefundNotAgreedView } from './RefundNotAgreedView';
import { WaitingForInspectionView } from './WaitingForInspectionView';

const views: Partial<Record<ReturnViewState, ComponentType<{ data: ReturnView }>>> = {
  [ReturnViewState.BuyerViewWaitingForInspection]: WaitingForInspectionView,
  [ReturnViewState.BuyerViewBuyerRequestedReturn]: BuyerRequestedRefundView,
  [ReturnViewState.SellerViewSellerAcceptedReturn]: RefundAcceptedView,
  [ReturnViewState.SellerViewSellerDeclinedReturn]: RefundNotAgreedView,
  [ReturnViewState.SellerViewBuyerRequestedReturnExpired]: RefundNotAgreedView,
  [ReturnViewState.SellerViewSellerAcceptedReturnExpired]: RefundNotAgreedView,
  [ReturnViewState.BuyerViewInspectionExpired]: InspectionExpiredView,
  [ReturnViewState.BuyerViewInspectionClosed]: InspectionClosedView,
  [ReturnViewState.BuyerViewBuyerProtectionClaimSubmitted]: BuyerProtectionClaimSubmittedView,
};

/** View for the state of a return. Of a state that this app doesn't know it shows only the item. */
export function ViewForReturnState({ data }: { data: ReturnView }) {
  const View = data.returnView && views[data.returnView];
  if (View) return <View data={data} />;
  return (
    <PageBody>
      <BuyerListingHeader data={data} />
    </PageBody>
  );
}
