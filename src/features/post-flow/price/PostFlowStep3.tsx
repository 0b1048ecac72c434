import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';

export function PostFlowStep3() {
  useDidFocusOnPostFlowStep(PostFlowStep.Price);
  return <PostFlowScreenContainer baseTestID="post-flow-screen.3" />;
}
