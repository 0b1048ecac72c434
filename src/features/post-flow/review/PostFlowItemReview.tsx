import { LDPostFlowAnalyticsStep5 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep5';
import { PostFlowScreenName, PostFlowStepFiveElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { formatMoney } from '@/config/format/money';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { usePostFlowCoordination } from '../flow/PostFlowCoordinatorContext';
import { describePostedListing } from './describePostedListing';

const { ItemDetail } = PostFlowStepFiveElement;

/** Posted listing as buyers will see it; a press opens it. */
export function PostFlowItemReview({ listing }: { listing: PostedListing }) {
  const { draft } = useListingDraft();
  const { exitPostFlow } = usePostFlowCoordination();
  const { navigateToItemDetail } = useItemDetailNavigation();
  useLogOnce(() => LDPostFlowAnalyticsStep5.trackShowEvent(ItemDetail, AnalyticsElementType.Image));
  const image = listing.photos?.[0]?.list;
  const { title, lines } = describePostedListing(listing, draft.vehicleDetails.trimName);

  const open = () => {
    LDPostFlowAnalyticsStep5.trackClickEvent(ItemDetail);
    exitPostFlow();
    LDNavigation.performWhenAvailable(() =>
      navigateToItemDetail({
        listingId: listing.id ?? '',
        prefillListing: {
          id: listing.id,
          listingId: listing.listingId,
          title: listing.title,
          price: listing.price,
          formattedPrice: formatMoney(listing.price),
          photos: [{ detailFull: image, detail: image }],
        },
        originScreenName: PostFlowScreenName.PostItem5_AfterPost,
      }),
    );
  };

  return (
    <LDClickableOpacity onClick={open} baseTestID="post-flow-step-5.item-detail">
      <LDStack direction="row" childSeparationStep={4}>
        <LDRemoteImage source={{ uri: image?.url }} width={128} height={128} borderRadius={4} />
        <LDStack direction="column" childSeparationStep={1} shrink={1} grow={1}>
          <LDText textType="primaryBody1" numberOfLines={2} baseTestID="post.flow.5.item-title">
            {title}
          </LDText>
          {lines.map((line, index) => (
            <LDText
              key={line}
              color="secondary"
              numberOfLines={1}
              baseTestID={`post.flow.5.item-details.${index}`}
            >
              {line}
            </LDText>
          ))}
        </LDStack>
      </LDStack>
    </LDClickableOpacity>
  );
}
