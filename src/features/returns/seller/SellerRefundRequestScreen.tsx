import { useIntl } from 'react-intl';
import {
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationCancelButton, getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useSellerShippingReturnViewQuery } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { trackElements } from '../trackElements';
import { sellerReturnMessages as messages } from './sellerReturn.messages';
import { screenNameFromReturnView } from './sellerScreens';
import { ViewForCurrentState } from './ViewForCurrentState';

export function SellerRefundRequestScreen() {
  const params = useScreenParams(LDNavigableRoute.BuyerRequestedRefund, 'returnId');
  return params && <RefundRequest returnId={params.returnId} />;
}

/** What a seller can do about a buyer who wants the money back. */
function RefundRequest({ returnId }: { returnId: string }) {
  const { formatMessage } = useIntl();
  const { data, loading, error } = useSellerShippingReturnViewQuery({
    variables: { returnId },
    fetchPolicy: 'network-only',
  });
  const returnView = loading || error ? undefined : data?.getReturnSellerView;
  const state = returnView?.returnView;
  const screenName = screenNameFromReturnView(state);
  const track = trackElements(screenName, SelfResolutionUserRoleType.Seller);
  useLogOnce(() => track.show(SelfResolutionElementName.Close), state);

  const isPending = state === ReturnViewState.SellerViewBuyerRequestedReturn;
  return (
    <LDScreen screenName={state ? screenName : undefined}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={
          isPending ? [] : [getLDNavigationCloseButton(() => track.click(SelfResolutionElementName.Close))]
        }
        rightItems={isPending ? [getLDNavigationCancelButton(screenName)] : []}
        baseTestID="seller-request-refund-screen"
      />
      {returnView && <ViewForCurrentState data={returnView} />}
      {loading && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
      {error && <LDCommonErrorState error={error} />}
    </LDScreen>
  );
}
