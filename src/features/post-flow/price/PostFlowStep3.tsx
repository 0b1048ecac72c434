import { useIsFocused } from '@react-navigation/native';
import { LDPostFlowAnalyticsStep3 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep3';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useLogOnce } from '@/analytics/useLogOnce';
import { usePostFlowDeepLinkingContext } from '../flow/PostFlowDeepLinkingProvider';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { useShouldRenderChildren } from '../flow/useShouldRenderChildren';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { PostFlowPriceEntry } from './PostFlowPriceEntry';

/** Step of posting that asks for the price. */
export function PostFlowStep3() {
  const { isDeepLink } = usePostFlowDeepLinkingContext();
  const shouldRender = useShouldRenderChildren(useIsFocused(), isDeepLink);
  useDidFocusOnPostFlowStep(PostFlowStep.Price);
  useLogOnce(LDPostFlowAnalyticsStep3.trackOnShown);
  return (
    <PostFlowScreenContainer baseTestID="post-flow-screen.3">
      {shouldRender && <PostFlowPriceEntry />}
    </PostFlowScreenContainer>
  );
}
