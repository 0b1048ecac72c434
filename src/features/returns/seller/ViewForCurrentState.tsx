import type { ComponentType } from 'react';
import { ReturnViewState } from '@/graphql/generated/schema';
import type { ReturnView } from '@/navigation/routes/shipping';
import { ListingHeader } from '../ListingHeader';
import { PageBody } from '../PageBody';
import { AcceptOrDenyView } from './AcceptOrDenyView';
import { AcceptedView, BuyerFailedToShipView, DeclinedView, ExpiredView } from './outcomeViews';

const views: Partial<Record<ReturnViewState, ComponentType<{ data: ReturnView }>>> = {
  [ReturnViewState.SellerViewBuyerRequestedReturn]: AcceptOrDenyView,
  [ReturnViewState.SellerViewSellerAcceptedReturn]: AcceptedView,
  [ReturnViewState.SellerViewSellerDeclinedReturn]: DeclinedView,
  [ReturnViewState.SellerViewBuyerRequestedReturnExpired]: ExpiredView,
  [ReturnViewState.SellerViewSellerAcceptedReturnExpired]: BuyerFailedToShipView,
};

/** View for the state of a return. Of a state in which a seller has nothing to do it shows only the item. */
export function ViewForCurrentState({ data }: { data: ReturnView }) {
  const View = data.returnView && views[data.returnView];
  if (View) return <View data={data} />;
  const { itemTitle, itemImageUrl } = data.returnData ?? {};
  return (
    <PageBody>
      <ListingHeader itemTitle={itemTitle} itemImageUrl={itemImageUrl} />
    </PageBody>
  );
}
