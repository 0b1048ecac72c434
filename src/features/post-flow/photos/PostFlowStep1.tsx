import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';

export function PostFlowStep1() {
  useDidFocusOnPostFlowStep(PostFlowStep.Photo);
  return <PostFlowScreenContainer baseTestID="post-flow-screen.1" />;
}
