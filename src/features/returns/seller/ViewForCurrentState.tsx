import type { ComponentType } from 'react';
import { ReturnViewState } from '@/graphql/generated/schema';
import type { ReturnView } from '@/navigation/routes/shipping';
import { AcceptOrDenyView } from './AcceptOrDenyView';
import { AcceptedView, BuyerFailedToShipView, DeclinedView, ExpiredView } from './outcomeViews';

const views: Partial<Record<ReturnViewState, ComponentType<{ data: ReturnView }>>> = {
  [ReturnViewState.SellerViewBuyerRequestedReturn]: AcceptOrDenyView,
  [ReturnViewState.SellerViewSellerAcceptedReturn]: AcceptedView,
  [ReturnViewState.SellerViewSellerDeclinedReturn]: DeclinedView,
  [ReturnViewState.SellerViewBuyerRequestedReturnExpired]: ExpiredView,
  [ReturnViewState.SellerViewSellerAcceptedReturnExpired]: BuyerFailedToShipView,
};

export function ViewForCurrentState({ data }: { data: ReturnView }) {
  const View = data.returnView && views[data.returnView];
  return View ? <View data={data} /> : null;
}
