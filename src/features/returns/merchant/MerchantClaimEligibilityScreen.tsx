import type { ComponentType } from 'react';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useClaimEligibilityQuery } from '@/graphql/generated/claims';
import { ClaimEligibilityState } from '@/graphql/generated/schema';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ClaimedOrder, ClaimView } from '@/navigation/routes/shipping';
import { useScreenParams } from '@/navigation/useScreenParams';
import { MerchantBPCDeniedScreen } from './MerchantBPCDeniedScreen';
import { MerchantBPCSubmittedScreen } from './MerchantBPCSubmittedScreen';
import { MerchantRefundRequestSubmittedScreenContent } from './MerchantRefundRequestSubmittedScreenContent';
import { MerchantRefundWindowExpiredScreen } from './MerchantRefundWindowExpiredScreen';
import { RequestMerchantRefundScreen } from './RequestMerchantRefundScreen';

const SCREEN_NAME = 'MerchantClaimEligibilityScreen';

type ContentProps = ClaimedOrder & { claim: ClaimView };

const contents: Record<ClaimEligibilityState, ComponentType<ContentProps>> = {
  [ClaimEligibilityState.CanSubmitSelfRes]: RequestMerchantRefundScreen,
  [ClaimEligibilityState.InProgress]: (props) => (
    <MerchantRefundRequestSubmittedScreenContent {...props} eligibleForBPC={false} />
  ),
  [ClaimEligibilityState.WindowExpired]: MerchantRefundWindowExpiredScreen,
  [ClaimEligibilityState.CanSubmitBpc]: (props) => (
    <MerchantRefundRequestSubmittedScreenContent {...props} eligibleForBPC />
  ),
  [ClaimEligibilityState.BpcInProgress]: MerchantBPCSubmittedScreen,
  [ClaimEligibilityState.BpcDenied]: MerchantBPCDeniedScreen,
};

export function MerchantClaimEligibilityScreen() {
  const params = useScreenParams(LDNavigableRoute.MerchantRefundEligibility, 'order');
  return params && <ClaimEligibility {...params} />;
}

/** Finds out where the buyer stands with an order, and shows the page for it. */
function ClaimEligibility({ order, listing }: ClaimedOrder) {
  const { data, loading, error, refetch } = useClaimEligibilityQuery({
    variables: { orderId: order.orderId, lineItemId: order.lineItemId ?? '' },
    fetchPolicy: 'network-only',
  });
  const claim = loading || error ? undefined : data?.claimEligibility;
  const state = claim?.claimEligibility?.state;
  const Content = state && contents[state];
  if (claim && Content) return <Content claim={claim} listing={listing} order={order} />;
  return (
    <LDScreen screenName={SCREEN_NAME}>
      <LDNavigationBar title="" leftItems={[getLDNavigationCancelButton(SCREEN_NAME)]} />
      {loading && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
      {error && <LDCommonErrorState error={error} buttonHandler={() => refetch()} />}
    </LDScreen>
  );
}
