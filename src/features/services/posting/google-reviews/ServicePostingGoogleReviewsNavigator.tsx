import { createStackNavigator } from '@/frame/createStackNavigator';
import { firstScreenOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { ServicePostingGoogleReviewsRoute as Route } from '@/navigation/routes/services';
import { PostServiceGoogleAddReviewsScreen } from './PostServiceGoogleAddReviewsScreen';
import { PostServiceGoogleBusinessListScreen } from './PostServiceGoogleBusinessListScreen';
import { PostServiceGoogleReviewsSuccessScreen } from './PostServiceGoogleReviewsSuccessScreen';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [Route.PostServiceGoogleBusinessList]: {
    screen: PostServiceGoogleBusinessListScreen,
    options: firstScreenOptions,
  },
  [Route.PostServiceGoogleAddReviews]: {
    screen: PostServiceGoogleAddReviewsScreen,
    options: PushPopStackAnimationOptions,
  },
  [Route.PostServiceGoogleReviewsSuccess]: {
    screen: PostServiceGoogleReviewsSuccessScreen,
    options: { ...PushPopStackAnimationOptions, gestureEnabled: false },
  },
});

/** Brings the reviews of a business over from Google, step by step. */
export const ServicePostingGoogleReviewsNavigator = () => (
  <Stack.Navigator initialRouteName={Route.PostServiceGoogleBusinessList}>{screens}</Stack.Navigator>
);
