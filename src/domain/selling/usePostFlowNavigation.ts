import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PostflowPhoenixRoute } from '@/navigation/routes/selling';
import { selectPostflowPhoenixEnabled } from '@/state/slices/postFlowPhoenix';
import { useAppSelector } from '@/state/store';
import { usePhoenixPostFlowOnboarding } from '../ai-posting/usePhoenixPostFlowOnboarding';
import { usePhoenixPostflowExperiment } from '../ai-posting/usePhoenixPostflowExperiment';

/** Post flow, by its one way in: camera first or step by step, as the person has chosen. */
export function usePostFlowNavigation() {
  const { enabled } = usePhoenixPostflowExperiment();
  const choice = useAppSelector(selectPostflowPhoenixEnabled);
  const { shouldShowOnboarding, showOnboarding, disableOnboarding } = usePhoenixPostFlowOnboarding();
  const isCameraFirst = enabled && choice !== false;

  return {
    navigateToPostFlow(skipOnboarding = false) {
      if (!isCameraFirst) {
        LDNavigation.navigateToRoute(LDNavigableRoute.PostStack);
        return;
      }
      if (skipOnboarding) disableOnboarding();
      if (shouldShowOnboarding()) showOnboarding();
      else LDNavigation.navigateToRoute(PostflowPhoenixRoute.PhoenixPostFlow);
    },
  };
}
