import { useIntl } from 'react-intl';
import { SelfResolutionUserRoleType } from '@/analytics/LDSelfResolutionAnalyticsController';
import { useRefetchOnNews } from '@/domain/shipping/useRefetchOnNews';
import { useSharedList } from '@/frame/useSharedList';
import { GET_SELLER_RETURN_VIEW } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ReturnPage } from '../ReturnPage';
import { sellerReturnMessages as messages } from './sellerReturn.messages';
import { screenNameFromReturnView } from './sellerScreens';
import { ViewForCurrentState } from './ViewForCurrentState';

export function SellerRefundRequestScreen() {
  const params = useScreenParams(LDNavigableRoute.BuyerRequestedRefund, 'returnId');
  return params && <RefundRequest returnId={params.returnId} />;
}

/** Page with what a seller can do about a buyer who wants the money back. */
function RefundRequest({ returnId }: { returnId: string }) {
  const { formatMessage } = useIntl();
  const { data, error, refetch } = useSharedList(GET_SELLER_RETURN_VIEW, { variables: { returnId } });
  useRefetchOnNews(refetch);
  const returnView = data?.getReturnSellerView;
  const state = returnView?.returnView;
  return (
    <ReturnPage
      title={formatMessage(messages.title)}
      screenName={screenNameFromReturnView(state)}
      role={SelfResolutionUserRoleType.Seller}
      returnView={returnView}
      isPending={state === ReturnViewState.SellerViewBuyerRequestedReturn}
      error={error}
      onRetry={refetch}
      baseTestID="seller-request-refund-screen"
    >
      {returnView && <ViewForCurrentState data={returnView} />}
    </ReturnPage>
  );
}
