import { useIntl } from 'react-intl';
import { ChatScreenElement, LDChatAnalyticsController } from '@/analytics/LDChatAnalyticsController';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDItemPreview } from '@/kit/native/LDItemPreview';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDPublicUserProfile } from '@/kit/native/profile/LDPublicUserProfile';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ProfileRoute } from '@/navigation/routes/people';
import { showItemMessage } from './answerOffer.messages';
import type { Offer } from './useOffer';

/** The item that the offer is for; the seller also sees from whom it is. */
export const OfferHeader = ({ offer }: { offer: Offer }) =>
  offer.isBuyer ? <BuyerHeader offer={offer} /> : <SellerHeader offer={offer} />;

const imageOf = ({ listing }: Offer) => listing?.photos?.[0]?.detailSquare?.url;

function useGoToListingDetail({ listing, isBuyer }: Offer) {
  const { navigateToItemDetail } = useItemDetailNavigation();
  return () => {
    if (!listing?.listingId) return;
    LDChatAnalyticsController.trackChatScreenUIEvent(
      ChatScreenElement.ItemDetail,
      AnalyticsElementType.Button,
      AnalyticsActionType.Click,
      isBuyer ? 'buyer' : 'seller',
    );
    navigateToItemDetail({ listingId: listing.listingId, prefillListing: listing, originScreenName: 'Chat' });
  };
}

function BuyerHeader({ offer }: { offer: Offer }) {
  const { formatMessage } = useIntl();
  const goToListingDetail = useGoToListingDetail(offer);
  const title = offer.listing?.title ?? '';
  return (
    <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={4}>
      <LDClickableOpacity
        accessibilityLabel={formatMessage(showItemMessage, { title })}
        baseTestID="discussion-screen.item-image"
        onClick={goToListingDetail}
      >
        <LDRemoteImage
          source={{ uri: imageOf(offer) }}
          height={64}
          aspectRatio={1}
          borderRadius={5}
          resizeMode="cover"
        />
      </LDClickableOpacity>
      <LDText numberOfLines={2}>{title}</LDText>
    </LDStack>
  );
}

function SellerHeader({ offer }: { offer: Offer }) {
  const { formatMessage } = useIntl();
  const goToListingDetail = useGoToListingDetail(offer);
  const { buyerProfile, listing } = offer;
  return (
    <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={4}>
      <LDStack direction="column" grow={1}>
        {buyerProfile && (
          <LDClickableOpacity
            baseTestID="discussion-screen.user-profile"
            onClick={() =>
              LDNavigation.navigateToRoute(ProfileRoute.PublicProfile, {
                userId: buyerProfile.id,
              })
            }
          >
            <LDPublicUserProfile
              {...buyerProfile}
              avatars={{ squareImage: buyerProfile.avatars.small?.url }}
            />
          </LDClickableOpacity>
        )}
      </LDStack>
      <LDClickableOpacity
        accessibilityLabel={formatMessage(showItemMessage, { title: listing?.title ?? '' })}
        baseTestID="discussion-screen.item-image"
        onClick={goToListingDetail}
      >
        <LDItemPreview image={imageOf(offer)} price={listing?.price} />
      </LDClickableOpacity>
    </LDStack>
  );
}
