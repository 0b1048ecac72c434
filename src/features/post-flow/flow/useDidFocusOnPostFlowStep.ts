import { useRoute } from '@react-navigation/native';
import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import type { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useOnFocus } from '@/navigation/useOnFocus';
import { usePostFlowSteps } from './PostFlowNavigationContext';

/** To be called by each step's screen: header and footer follow the one that is seen. */
export function useDidFocusOnPostFlowStep(step: PostFlowStep) {
  const { name } = useRoute();
  const { setCurrentStep } = usePostFlowSteps();

  useOnFocus(() => {
    LDPostFlowAnalyticsController.trackViewedPostFlowStep(navigationStepToAnalyticsStep[step], name);
    setCurrentStep(step);
  });
}
