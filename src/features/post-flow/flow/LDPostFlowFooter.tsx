import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { translate } from '@/config/texts/translate';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { PostFlowStepper } from '../frame/PostFlowStepper';
import { usePostFlowCoordination } from './PostFlowCoordinatorContext';
import { useDraftLoadingState } from './PostFlowDraftLoadingContext';
import type { PostFlowViewModel } from './PostFlowViewModel';
import { postFlowMessages } from './postFlow.messages';
import { useAnalyticsStep } from './useAnalyticsStep';

const numberSteps = (viewModels: readonly PostFlowViewModel[]) =>
  viewModels.flatMap(({ hideFromStepper, pageIndicatorTitle }, index) =>
    hideFromStepper ? [] : { text: `${index + 1}. ${pageIndicatorTitle}` },
  );

/** Shows how far the seller is, and leads on. */
export function LDPostFlowFooter() {
  const { postFlowReady } = useDraftLoadingState();
  const { flowState } = useListingFlowState();
  const { viewModels, screenIndex, currentViewModel, isPosting, isCategorizing, ...flow } =
    usePostFlowCoordination();
  const analyticsStep = useAnalyticsStep();
  if (!postFlowReady || !currentViewModel) return null;

  const { topLevelTestID, bottomButtonTitle } = currentViewModel;
  const waiting = translate(flowState.kind === 'edit' ? postFlowMessages.saving : postFlowMessages.posting);
  const title = isPosting ? waiting : bottomButtonTitle(flowState);
  const isBusy = isPosting || isCategorizing;

  const press = () => {
    if (!flow.handleFooterButtonClicked()) return;
    LDPostFlowAnalyticsController.trackClickEvent(analyticsStep, AnalyticsElementType.Button, title);
  };

  return (
    <LDMargin
      marginTopStep={2}
      marginBottomStep={2}
      marginLeftStep={4}
      marginRightStep={4}
      direction="column"
    >
      <LDStack direction="column" childSeparationStep={2}>
        {!flow.isViewingLastScreen && (
          <PostFlowStepper
            steps={numberSteps(viewModels)}
            progress={screenIndex}
            baseTestID={topLevelTestID}
          />
        )}
        <LDButton
          title={title}
          buttonSize="large"
          buttonType={flow.isViewingLastScreen ? 'flat' : 'primary'}
          disabled={isBusy && !flow.isViewingLastScreen}
          onClick={press}
          baseTestID={`${topLevelTestID}.${title.toLowerCase()}`}
        />
      </LDStack>
    </LDMargin>
  );
}
