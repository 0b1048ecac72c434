import type { ComponentType } from 'react';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ClaimedOrder, ClaimView } from '@/navigation/routes/shipping';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { ReasonProvider } from '../useReason';
import { MerchantBPCDeniedScreen } from './MerchantBPCDeniedScreen';
import { MerchantBPCSubmittedScreen } from './MerchantBPCSubmittedScreen';
import { MerchantClaimEligibilityScreen } from './MerchantClaimEligibilityScreen';
import { MerchantRefundRequestSubmittedScreen } from './MerchantRefundRequestSubmittedScreen';
import { MerchantRefundWindowExpiredScreen } from './MerchantRefundWindowExpiredScreen';
import { RequestMerchantRefundDescriptionScreen } from './RequestMerchantRefundDescriptionScreen';
import { RequestMerchantRefundScreen } from './RequestMerchantRefundScreen';

type ClaimProps = ClaimedOrder & { claim: ClaimView };

/** Wraps a page that the first screen also shows in its own place: here it reads its parameters. */
const onRoute = (Screen: ComponentType<ClaimProps>) =>
  function RoutedScreen() {
    const params = useRequiredRouteParams<ClaimProps>('claim', 'order');
    return params && <Screen {...params} />;
  };

const Stack = createStackNavigator();
const options = FullScreenModalOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.MerchantRefundEligibility]: { screen: MerchantClaimEligibilityScreen, options },
  [LDNavigableRoute.RequestMerchantRefund]: { screen: onRoute(RequestMerchantRefundScreen), options },
  [LDNavigableRoute.RequestMerchantRefundDescription]: {
    screen: RequestMerchantRefundDescriptionScreen,
    options,
  },
  // A claim can't be sent twice: nothing leads back to its form.
  [LDNavigableRoute.MerchantRefundRequestSubmitted]: {
    screen: MerchantRefundRequestSubmittedScreen,
    options: { ...options, gestureEnabled: false },
  },
  [LDNavigableRoute.MerchantRefundWindowExpiredScreen]: {
    screen: onRoute(MerchantRefundWindowExpiredScreen),
    options,
  },
  [LDNavigableRoute.MerchantBPCSubmitted]: { screen: onRoute(MerchantBPCSubmittedScreen), options },
  [LDNavigableRoute.MerchantBPCDenied]: { screen: onRoute(MerchantBPCDeniedScreen), options },
});

/** Screens for the buyer of a store's item when something is wrong with it. */
export const LDMerchantSelfResolutionNavigator = () => (
  <ReasonProvider>
    <Stack.Navigator>{screens}</Stack.Navigator>
  </ReasonProvider>
);
