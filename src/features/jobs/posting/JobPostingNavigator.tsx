import { createStackNavigator } from '@/frame/createStackNavigator';
import { firstScreenOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { PostJobOverviewScreen } from './overview/PostJobOverviewScreen';
import { PostJobProvider } from './PostJobProvider';
import { PostJobSuccessScreen } from './PostJobSuccessScreen';
import { PostJobValuePropsScreen } from './PostJobValuePropsScreen';
import { PostJobPurchaseScreen } from './purchase/PostJobPurchaseScreen';

const Stack = createStackNavigator();

// Swiping back is off: it would leave a long form.
const options = { ...PushPopStackAnimationOptions, gestureEnabled: false };

const screens = renderScreens(Stack, {
  [JobPostingRoute.PostJobOverview]: { screen: PostJobOverviewScreen, options },
  [JobPostingRoute.PostJobValueProps]: {
    signedOut: true,
    screen: PostJobValuePropsScreen,
    options: firstScreenOptions,
  },
  [JobPostingRoute.PostJobSuccess]: { screen: PostJobSuccessScreen, options },
  [JobPostingRoute.PostJobPurchase]: { screen: PostJobPurchaseScreen, options },
});

/** Posts a job: why, what, the fee and thanks. */
export const JobPostingNavigator = () => (
  <PostJobProvider>
    <Stack.Navigator initialRouteName={JobPostingRoute.PostJobOverview}>{screens}</Stack.Navigator>
  </PostJobProvider>
);
