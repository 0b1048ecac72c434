import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import type { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { usePostFlowNavigation } from './PostFlowNavigationContext';

/** To be called by each step's screen: header and footer follow the one that is seen. */
export function useDidFocusOnPostFlowStep(step: PostFlowStep) {
  const { name } = useRoute();
  const { setCurrentStep } = usePostFlowNavigation();

  const enter = useEffectEvent(() => {
    LDPostFlowAnalyticsController.trackViewedPostFlowStep(navigationStepToAnalyticsStep[step], name);
    setCurrentStep(step);
  });
  // An effect with another identity would log the view again.
  useFocusEffect(useCallback(() => enter(), []));
}
