import { AnalyticsPostFlowStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { PurchaseOptionsList } from '../purchase/PurchaseOptionsList';
import { PurchasePostTag } from '../purchase/PurchasePostTag';
import { useIsPostPaidLater } from '../purchase/useIsPostPaidLater';
import { ListingLocationPicker } from './ListingLocationPicker';
import { ListingShippingSelection } from './ListingShippingSelection';
import { useShouldDisableShippingForFirstTimePosters } from './useShouldDisableShippingForFirstTimePosters';

const PLACE = { postFlowStep: AnalyticsPostFlowStep.Step4 };

/** Step of posting that asks where the item is, and whether it can be shipped. */
export function PostFlowStep4() {
  const { shouldEnableShipping } = useShouldDisableShippingForFirstTimePosters();
  const { purchasePostData, selectedPurchaseOption } = usePurchasePost();
  const { tag, description } = purchasePostData?.overview ?? {};
  const isPaidLater = useIsPostPaidLater();
  useDidFocusOnPostFlowStep(PostFlowStep.Post);
  return (
    <PostFlowScreenContainer marginTopStep={4} baseTestID="post-flow-screen.4">
      <LDStack direction="column" childSeparationStep={2}>
        <ListingLocationPicker />
        {shouldEnableShipping ? <ListingShippingSelection /> : <LDSeparator />}
        {tag && <PurchasePostTag tag={tag} description={description} place={PLACE} />}
        {selectedPurchaseOption && !isPaidLater && <PurchaseOptionsList place={PLACE} />}
      </LDStack>
    </PostFlowScreenContainer>
  );
}
