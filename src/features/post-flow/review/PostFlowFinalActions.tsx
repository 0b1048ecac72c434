import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep5 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep5';
import { PostFlowScreenName, PostFlowStepFiveElement } from '@/analytics/post-flow/postFlowNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useShareItem } from '@/domain/listing/useShareItem';
import { messages as promotionMessages } from '@/domain/promotions/promotions.messages';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useGetMySellingListing } from '@/domain/selling/useGetMySellingListing';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useNavigateToSellFaster } from '@/domain/selling/useNavigateToSellFaster';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDSellFasterArrowLarge } from '@/kit/native/icons/LDSellFasterArrowLarge';
import { LDButton } from '@/kit/native/LDButton';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { usePostFlowCoordination } from '../flow/PostFlowCoordinatorContext';
import { reviewMessages as messages } from './review.messages';

const { PostAnother, SellFaster, Share } = PostFlowStepFiveElement;

/** Buttons for what a seller may want to do after posting. */
export function PostFlowFinalActions({ listing }: { listing: PostedListing }) {
  const { formatMessage } = useIntl();
  const { restartPostFlow } = usePostFlowCoordination();
  const { shareItem } = useShareItem();
  const { listing: promotable } = useGetMySellingListing(listing.listingId);
  useLogOnce(() => {
    LDPostFlowAnalyticsStep5.trackShowEvent(PostAnother);
    LDPostFlowAnalyticsStep5.trackShowEvent(Share);
  });
  const canPromote =
    promotable?.itemActions?.promos?.length && !promotable.purchasedItemPromos?.hasActiveSubscription;

  const share = () => {
    if (!listing.id) return;
    LDPostFlowAnalyticsStep5.trackClickEvent(Share);
    // Sharing rejects when people change their minds in the system's sheet.
    shareItem(listing).catch(() => undefined);
  };
  const postAnother = () => {
    LDPostFlowAnalyticsStep5.trackClickEvent(PostAnother);
    restartPostFlow();
  };

  return (
    <LDStack direction="column" childSeparationStep={4}>
      {canPromote ? (
        <>
          <LDText textType="headline3">{formatMessage(promotionMessages.wantToSellIt2xFaster)}</LDText>
          <PostFlowSellFasterButton listing={promotable} />
        </>
      ) : null}
      <LDButton
        title={formatMessage(messages.share)}
        buttonType="secondary"
        onClick={share}
        baseTestID="post-flow.5.share-button"
      />
      <LDButton
        title={formatMessage(messages.postAnother)}
        buttonType="flat"
        icon={LDCameraOutline}
        onClick={postAnother}
        baseTestID="post-flow.5.post-another-item"
      />
    </LDStack>
  );
}

function PostFlowSellFasterButton({ listing }: { listing: SellingListingFragment }) {
  const { formatMessage } = useIntl();
  const { flowState } = useListingFlowState();
  const { navigateToSellFaster } = useNavigateToSellFaster();
  useLogOnce(() => LDPostFlowAnalyticsStep5.trackShowEvent(SellFaster));
  const open = () => {
    LDPostFlowAnalyticsStep5.trackClickEvent(SellFaster);
    const { EditItem5_AfterPost, PostItem5_AfterPost } = PostFlowScreenName;
    navigateToSellFaster({
      listing,
      originScreen: flowState.kind === 'edit' ? EditItem5_AfterPost : PostItem5_AfterPost,
    });
  };
  return (
    <LDButton
      title={formatMessage(promotionMessages.sell2xFaster)}
      icon={LDSellFasterArrowLarge}
      onClick={open}
      baseTestID="post-flow.5.sell-faster-button"
    />
  );
}
