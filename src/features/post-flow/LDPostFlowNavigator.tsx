import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions, firstScreenOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PostFlowShippingFTUE } from './delivery/PostFlowShippingFTUE';
import { PostFlowCoordinator } from './flow/PostFlowCoordinator';
import { PostFlowStepsStack } from './flow/PostFlowStepsStack';
import type { PostFlowDraftLoadingProps } from './loading/PostFlowDraftLoadingProvider';
import { PostFlowCameraRoll } from './photos/PostFlowCameraRoll';
import { PostFlowCoverPhotoEdit } from './photos/PostFlowCoverPhotoEdit';
import { PostFlowImagePicker } from './photos/PostFlowImagePicker';
import { PostFlowPhotoEdit } from './photos/PostFlowPhotoEdit';
import { PurchasePostModal } from './purchase/PurchasePostModal';

const Stack = createStackNavigator();

const screens = renderScreens(Stack, {
  [LDNavigableRoute.PostFlowStepsStack]: { screen: PostFlowStepsStack, options: firstScreenOptions },
  [LDNavigableRoute.PostFlowImagePicker]: { screen: PostFlowImagePicker, options: FullScreenModalOptions },
  [LDNavigableRoute.PostFlowCameraRoll]: { screen: PostFlowCameraRoll, options: FullScreenModalOptions },
  [LDNavigableRoute.PostFlowPhotoEdit]: { screen: PostFlowPhotoEdit, options: FullScreenModalOptions },
  [LDNavigableRoute.PostFlowCoverPhotoEdit]: {
    screen: PostFlowCoverPhotoEdit,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PostFlowPurchasePostModal]: {
    screen: PurchasePostModal,
    options: FullScreenModalOptions,
  },
  [LDNavigableRoute.PostFlowShippingFTUE]: { screen: PostFlowShippingFTUE, options: FullScreenModalOptions },
});

/** Posts a new listing, changes one, or posts another like it. */
export function LDPostFlowNavigator() {
  const { listingId, itemId, isSellAnotherFlow, editAtStep, toggleShippingOn } =
    useRouteParams<PostFlowDraftLoadingProps>();
  LDPostFlowAnalyticsController.setIsEditing(Boolean(listingId || itemId) && !isSellAnotherFlow);
  return (
    <PostFlowCoordinator {...{ listingId, itemId, isSellAnotherFlow, editAtStep, toggleShippingOn }}>
      <Stack.Navigator initialRouteName={LDNavigableRoute.PostFlowStepsStack}>{screens}</Stack.Navigator>
    </PostFlowCoordinator>
  );
}
