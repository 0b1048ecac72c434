import { AnalyticsPostFlowStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { PurchasePostOverview } from './PurchasePostOverview';

/** Step for the posting fee of what can also be shipped: the step before it has no room for that. */
export function PostFlowStepPurchase() {
  useDidFocusOnPostFlowStep(PostFlowStep.PurchasePost);
  return (
    <PostFlowScreenContainer marginTopStep={4} baseTestID="post-flow-screen.purchase">
      <PurchasePostOverview place={{ postFlowStep: AnalyticsPostFlowStep.Step4_5 }} />
    </PostFlowScreenContainer>
  );
}
