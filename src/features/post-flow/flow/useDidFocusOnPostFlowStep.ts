import { useRoute } from '@react-navigation/native';
import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import type { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useDraftLoadingState } from './PostFlowDraftLoadingContext';
import { usePostFlowSteps } from './PostFlowNavigationContext';

/** To be called by each step's screen: header and footer follow the one that is seen. */
export function useDidFocusOnPostFlowStep(step: PostFlowStep) {
  const { name } = useRoute();
  const { setCurrentStep } = usePostFlowSteps();
  const { postFlowReady } = useDraftLoadingState();

  useOnFocus(() => setCurrentStep(step));
  // An unfinished post goes on under its own session: until it has been read, the step would count as another one's.
  useOnFocus(
    () => {
      if (postFlowReady)
        LDPostFlowAnalyticsController.trackViewedPostFlowStep(navigationStepToAnalyticsStep[step], name);
    },
    undefined,
    postFlowReady,
  );
}
