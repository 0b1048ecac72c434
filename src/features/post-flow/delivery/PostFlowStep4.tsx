import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';

export function PostFlowStep4() {
  useDidFocusOnPostFlowStep(PostFlowStep.Post);
  return <PostFlowScreenContainer baseTestID="post-flow-screen.4" />;
}
