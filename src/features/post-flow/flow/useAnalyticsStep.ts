import { navigationStepToAnalyticsStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { usePostFlowNavigation } from './PostFlowNavigationContext';

/** The step on the screen, as the reports count it. */
export const useAnalyticsStep = () => navigationStepToAnalyticsStep[usePostFlowNavigation().currentStep];
