import { useIntl } from 'react-intl';
import { SelfResolutionUserRoleType } from '@/analytics/LDSelfResolutionAnalyticsController';
import { useRefetchOnNews } from '@/domain/shipping/useRefetchOnNews';
import { useSharedList } from '@/frame/useSharedList';
import { GET_BUYER_RETURN_VIEW } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ReturnPage } from '../ReturnPage';
import { screenNameFromReturnView } from './buyerScreens';
import { inspectMessages as messages } from './inspect.messages';
import { ViewForReturnState } from './ViewForReturnState';

export function InspectListingScreen() {
  const params = useScreenParams(LDNavigableRoute.InspectListing, 'returnId');
  return params && <InspectedListing returnId={params.returnId} />;
}

/** Page with what a buyer can do about a parcel that has arrived. */
function InspectedListing({ returnId }: { returnId: string }) {
  const { formatMessage } = useIntl();
  const { data, error, refetch } = useSharedList(GET_BUYER_RETURN_VIEW, { variables: { returnId } });
  useRefetchOnNews(refetch);
  const returnView = data?.getReturnBuyerView;
  const state = returnView?.returnView;
  return (
    <ReturnPage
      title={formatMessage(messages.title)}
      screenName={screenNameFromReturnView(state)}
      role={SelfResolutionUserRoleType.Buyer}
      returnView={returnView}
      isPending={state === ReturnViewState.BuyerViewWaitingForInspection}
      error={error}
      onRetry={refetch}
      baseTestID="buyer-inspect-listing-screen"
    >
      {returnView && <ViewForReturnState data={returnView} />}
    </ReturnPage>
  );
}
