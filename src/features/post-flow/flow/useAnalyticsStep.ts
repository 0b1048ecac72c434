import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { usePostFlowSteps } from './PostFlowNavigationContext';

/** The step on the screen, as the reports count it. */
export const useAnalyticsStep = () => navigationStepToAnalyticsStep[usePostFlowSteps().currentStep];
