import { useState } from 'react';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { firstScreenOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { ServicePostingGoogleReviewsRoute, ServicePostingRoute } from '@/navigation/routes/services';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PostServiceOverviewScreen } from './form/PostServiceOverviewScreen';
import { ImportGoogleReviewsProvider } from './google-reviews/ImportGoogleReviewsProvider';
import { ServicePostingGoogleReviewsNavigator } from './google-reviews/ServicePostingGoogleReviewsNavigator';
import { PostServiceProvider } from './PostServiceProvider';
import { PostServicePurchaseScreen } from './review/PostServicePurchaseScreen';
import type { ServicePostFormValues } from './ServicePostFormValues';
import { PostServiceSuccessScreen } from './success/PostServiceSuccessScreen';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [ServicePostingRoute.PostServiceOverview]: {
    screen: PostServiceOverviewScreen,
    options: firstScreenOptions,
  },
  [ServicePostingRoute.PostServicePurchase]: {
    screen: PostServicePurchaseScreen,
    options: PushPopStackAnimationOptions,
  },
  [ServicePostingRoute.PostServiceSuccess]: {
    screen: PostServiceSuccessScreen,
    options: { ...PushPopStackAnimationOptions, gestureEnabled: false },
  },
  [ServicePostingGoogleReviewsRoute.PostServiceGoogleReviewsStack]: {
    screen: ServicePostingGoogleReviewsNavigator,
    options: PushPopStackAnimationOptions,
  },
});

/** Posts a service, changes one, or posts one again. */
export function ServicePostingNavigator() {
  const { params } = useRouteParams<{ params: { service?: ServicePostFormValues } }>();
  // The parameters become those of each screen that is opened within; the service stays that of the first one.
  const [service] = useState(params?.service);
  return (
    <PostServiceProvider service={service}>
      <ImportGoogleReviewsProvider>
        <Stack.Navigator initialRouteName={ServicePostingRoute.PostServiceOverview}>
          {screens}
        </Stack.Navigator>
      </ImportGoogleReviewsProvider>
    </PostServiceProvider>
  );
}
