import type { StackHeaderProps } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { translate } from '@/config/texts/translate';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import {
  getLDNavigationBackButton,
  getLDNavigationCancelButton,
  getLDNavigationCloseButton,
} from '@/frame/headerButtons';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PostFlowBetaSwitch } from './PostFlowBetaSwitch';
import { usePostFlowCoordination } from './PostFlowCoordinatorContext';
import { useDraftLoadingState } from './PostFlowDraftLoadingContext';
import { postFlowMessages } from './postFlow.messages';

export function LDPostFlowNavigationHeader({ route, progress }: StackHeaderProps) {
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { postFlowReady } = useDraftLoadingState();
  const { viewModels, cancelPosting, exitPostFlow } = usePostFlowCoordination();
  const position = viewModels.findIndex((viewModel) => viewModel.route === route.name);
  const viewModel = viewModels[position];
  if (!viewModel) return null;

  const isLast = position === viewModels.length - 1;
  const step = navigationStepToAnalyticsStep[viewModel.step];

  const logBack = () =>
    LDPostFlowAnalyticsController.trackClickEvent(step, AnalyticsElementType.Button, PostFlowElement.Back);

  const askToDiscard = () => {
    cancelPosting();
    LDPostFlowAnalyticsController.trackViewedDiscardEditsDialog(step);
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: translate(postFlowMessages.discardTitle),
      body: translate(postFlowMessages.discardBody),
      affirmText: translate(postFlowMessages.discard),
      rejectText: translate(commonActions.cancel),
      onAffirm: exitPostFlow,
      onReject: () => LDPostFlowAnalyticsController.trackCanceledDiscardEditsDialog(step),
    });
  };
  const leave = () => {
    if (isLast || flowState.kind !== 'edit' || !postFlowReady) exitPostFlow();
    else askToDiscard();
  };

  // Both buttons then close the flow themselves, which the router drops while `leave` holds it.
  const rightItem = isLast
    ? getLDNavigationCloseButton(leave)
    : getLDNavigationCancelButton(LDPostFlowAnalyticsController.screenNameForStep(step), leave);

  return (
    <Animated.View style={{ opacity: progress.current }}>
      <LDNavigationBar
        title={viewModel.navBarTitle(flowState, draft)}
        leftItems={viewModel.shouldHideBackButton ? [] : [getLDNavigationBackButton(logBack)]}
        rightItems={position === 0 ? [] : [rightItem]}
        extraRightActions={
          position === 0 && postFlowReady && flowState.kind === 'new' ? <PostFlowBetaSwitch /> : undefined
        }
        baseTestID={viewModel.topLevelTestID}
      />
    </Animated.View>
  );
}
