import { AnalyticsPostFlowStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { LDStack } from '@/kit/native/LDStack';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useDidFocusOnPostFlowStep } from '../flow/useDidFocusOnPostFlowStep';
import { PostFlowScreenContainer } from '../frame/PostFlowScreenContainer';
import { PurchasePostOverview } from '../purchase/PurchasePostOverview';
import { InstantOffer } from './InstantOffer';
import { PostFlowFinalActions } from './PostFlowFinalActions';
import { PostFlowItemReview } from './PostFlowItemReview';
import { useRefetchFtueDictionaryAfterFirstPost } from './useRefetchFtueDictionaryAfterFirstPost';

/** Last step of posting, once the listing is posted. */
export function PostFlowStep5() {
  const params = useRequiredRouteParams<{ listing: PostedListing }>('listing');
  useDidFocusOnPostFlowStep(PostFlowStep.Review);
  useRefetchFtueDictionaryAfterFirstPost();
  return (
    <PostFlowScreenContainer baseTestID="post-flow-screen.5">
      {params && (
        <LDStack direction="column" childSeparationStep={8}>
          <PostFlowItemReview listing={params.listing} />
          <PurchasePostOverview place={{ postFlowStep: AnalyticsPostFlowStep.Step5 }} hideUpsellPosted />
          <PostFlowFinalActions listing={params.listing} />
        </LDStack>
      )}
      {params && <InstantOffer listing={params.listing} />}
    </PostFlowScreenContainer>
  );
}
