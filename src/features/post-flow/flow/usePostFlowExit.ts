import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { forgetPostedDraft } from '../loading/storedDraft';
import { usePostFlowSteps } from './PostFlowNavigationContext';
import { useAnalyticsStep } from './useAnalyticsStep';

/** The ways out of the flow: back to where it was opened, to the seller's listings, or into the next post. */
export function usePostFlowExit() {
  const { currentStep } = usePostFlowSteps();
  const { draft } = useListingDraft();
  const { kind } = useListingFlowState().flowState;
  const { navigateToMyListings } = useMyListingsNavigation();
  const { replace } = useStackNavigation();
  const analyticsStep = useAnalyticsStep();

  return {
    exitPostFlow() {
      LDPostFlowAnalyticsController.trackOnExit(analyticsStep, draft.title, draft.photos?.length ?? 0);
      if (currentStep === PostFlowStep.Review && kind !== 'edit') navigateToMyListings();
      else LDNavigation.performWhenAvailable(() => LDNavigation.popRootNavigator());
    },
    async restartPostFlow() {
      await forgetPostedDraft(draft, kind).catch(() => undefined);
      // The next post gets a screen of its own: this one would open at the step where it has ended.
      replace(LDNavigableRoute.PostStack);
    },
  };
}
