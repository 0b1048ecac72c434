import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';

export function PostFlowStep2() {
  useDidFocusOnPostFlowStep(PostFlowStep.Details);
  return <PostFlowScreenContainer baseTestID="post-flow-screen.2" />;
}
