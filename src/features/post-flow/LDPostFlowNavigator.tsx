import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import type { PostingKind } from '@/domain/selling/draft/ListingFlowStateContext';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions, firstScreenOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useBeforeFocus } from '@/navigation/useBeforeFocus';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PostFlowShippingFTUE } from './delivery/PostFlowShippingFTUE';
import { PostFlowCoordinator } from './flow/PostFlowCoordinator';
import { PostFlowStepsStack } from './flow/PostFlowStepsStack';
import type { ListingSource } from './loading/useLoadDraft';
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

interface PostFlowParams extends ListingSource {
  /** Posts another listing like the given one. */
  isSellAnotherFlow?: boolean;
}

function readKind({ listingId, itemId, isSellAnotherFlow }: PostFlowParams): PostingKind {
  if (!listingId && !itemId) return 'new';
  return isSellAnotherFlow ? 'another' : 'edit';
}

/** Posts a new listing, changes one, or posts another like it. */
export function LDPostFlowNavigator() {
  const params = useRouteParams<PostFlowParams>();
  const { listingId, itemId, editAtStep, toggleShippingOn } = params;
  const kind = readKind(params);
  const reportKind = () => LDPostFlowAnalyticsController.setIsEditing(kind === 'edit');
  reportKind();
  // Another listing may have been changed above this one.
  useBeforeFocus(reportKind);
  return (
    <PostFlowCoordinator {...{ kind, listingId, itemId, editAtStep, toggleShippingOn }}>
      <Stack.Navigator initialRouteName={LDNavigableRoute.PostFlowStepsStack}>{screens}</Stack.Navigator>
    </PostFlowCoordinator>
  );
}
