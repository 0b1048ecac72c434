import { useIntl } from 'react-intl';
import {
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationCancelButton, getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useBuyerShippingReturnViewQuery } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { trackElements } from '../trackElements';
import { screenNameFromReturnView } from './buyerScreens';
import { inspectMessages as messages } from './inspect.messages';
import { ViewForReturnState } from './ViewForReturnState';

export function InspectListingScreen() {
  const params = useScreenParams(LDNavigableRoute.InspectListing, 'returnId');
  return params && <InspectedListing returnId={params.returnId} />;
}

/** What a buyer can do about a parcel that has arrived. */
function InspectedListing({ returnId }: { returnId: string }) {
  const { formatMessage } = useIntl();
  const { data, loading, error } = useBuyerShippingReturnViewQuery({
    variables: { returnId },
    fetchPolicy: 'network-only',
  });
  const returnView = loading || error ? undefined : data?.getReturnBuyerView;
  const state = returnView?.returnView;
  const screenName = screenNameFromReturnView(state);
  const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);
  useLogOnce(() => track.show(SelfResolutionElementName.Close), state);

  const logClose = () => track.click(SelfResolutionElementName.Close);
  const isWaiting = state === ReturnViewState.BuyerViewWaitingForInspection;
  return (
    <LDScreen screenName={state ? screenName : undefined}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={isWaiting ? [] : [getLDNavigationCloseButton(logClose)]}
        rightItems={isWaiting ? [getLDNavigationCancelButton(screenName, logClose)] : []}
        baseTestID="buyer-inspect-listing-screen"
      />
      {returnView && <ViewForReturnState data={returnView} />}
      {loading && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
      {error && <LDCommonErrorState error={error} />}
    </LDScreen>
  );
}
