import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';

export function PostFlowStep5() {
  useDidFocusOnPostFlowStep(PostFlowStep.Review);
  return <PostFlowScreenContainer baseTestID="post-flow-screen.5" />;
}
