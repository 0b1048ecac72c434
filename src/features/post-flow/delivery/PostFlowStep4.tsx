import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { ListingLocationPicker } from './ListingLocationPicker';
import { ListingShippingSelection } from './ListingShippingSelection';
import { useShouldDisableShippingForFirstTimePosters } from './useShouldDisableShippingForFirstTimePosters';

/** Where the item is, and whether it can be shipped. */
export function PostFlowStep4() {
  const { shouldEnableShipping } = useShouldDisableShippingForFirstTimePosters();
  useDidFocusOnPostFlowStep(PostFlowStep.Post);
  return (
    <PostFlowScreenContainer marginTopStep={4} baseTestID="post-flow-screen.4">
      <LDStack direction="column" childSeparationStep={2}>
        <ListingLocationPicker />
        {shouldEnableShipping ? <ListingShippingSelection /> : <LDSeparator />}
      </LDStack>
    </PostFlowScreenContainer>
  );
}
