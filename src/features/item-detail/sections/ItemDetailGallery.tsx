import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useCanAskCommunityAboutItems } from '@/config/experiments/features';
import { ItemImageCarousel } from '@/domain/listing/ItemImageCarousel';
import type { Listing } from '@/graphql/generated/schema';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { calculateListingDetailImageHeightForListing } from '../gallery/calculateListingDetailImageHeightForListing';
import { useOpenPhotoGallery } from '../gallery/useOpenPhotoGallery';
import { useItemDetailData } from '../ItemDetailDataContext';
import { ItemDetailLabel } from '../info/ItemDetailLabel';
import { photoMessage } from '../itemDetail.messages';
import { getMainVariant, getShownPhotos } from '../shownPhotos';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { ASK_COMMUNITY_ROOM, AskCommunityItemDetailWidget } from './AskCommunityItemDetailWidget';
import { ListingDetailPromotedCta } from './ListingDetailPromotedCta';

const LABEL_ROOM = 40;
const SQUARE = { detailSquare: { url: null, width: 1, height: 1 } };

type Status = Pick<Partial<Listing>, 'isSold' | 'isUnlisted' | 'isRemoved' | 'fulfillmentDetails'>;

/** The photos: as wide as the window, and never so high that the price would lie below it. */
export function ItemDetailGallery() {
  const canAsk = useCanAskCommunityAboutItems();
  const { listing, loadedListing, previewSrc, screenParams } = useItemDetailData();
  const { logPhotoSwipe } = useItemDetailAnalytics();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const openPhotoGallery = useOpenPhotoGallery(setSelectedIndex);
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const window = useWindowDimensions();
  const shown = listing.isRemoved ? [] : getShownPhotos(listing.photos);
  const photos = shown.map(getMainVariant);
  const [cover] = photos;
  // Most photos are square: the place of one that is still to come is as well.
  const expected = cover || loadedListing ? shown : [SQUARE];
  const size = {
    width: window.width,
    height: calculateListingDetailImageHeightForListing(
      window.height,
      window.width,
      Boolean(expected[0]?.detailSquare),
      { photos: expected },
    ),
  };
  const label = getStatusLabel(listing);
  const isAskable = canAsk && !listing.isSold && !listing.isUnlisted;
  const bottomInset = isAskable ? ASK_COMMUNITY_ROOM : 0;
  // The status label goes left if the right corner holds the mark of a promoted item.
  const isLabelLeft = Boolean(label && screenParams.isPromoted);

  if (!cover) return <Image cx={size} />;
  return (
    <ItemImageCarousel
      {...size}
      images={photos.map(({ url }, index) => ({
        src: url,
        alt: formatMessage(photoMessage, { position: index + 1, count: photos.length }),
      }))}
      previewSrc={previewSrc}
      selectedIndex={selectedIndex}
      onSelect={setSelectedIndex}
      onClick={loadedListing && openPhotoGallery}
      // Swipes are logged only for a new photo: the strip also follows the full-screen gallery by itself.
      onDragEnded={(index) => index !== selectedIndex && logPhotoSwipe(index)}
      bottomInset={bottomInset + (isLabelLeft ? LABEL_ROOM : 0)}
    >
      {label && (
        <ItemDetailLabel
          variant={label}
          cx={[styles.label, isLabelLeft ? styles.left : styles.right, { marginBottom: bottomInset }]}
        />
      )}
      {!canAsk && screenParams.isPromoted && <ListingDetailPromotedCta />}
      {isAskable && (
        <AskCommunityItemDetailWidget
          listingId={listing.listingId ?? ''}
          testId="ItemDetailGalleryCommunityWidget"
        />
      )}
    </ItemImageCarousel>
  );
}

function getStatusLabel({ isSold, isUnlisted, fulfillmentDetails }: Status) {
  if (isSold) return 'sold';
  if (isUnlisted) return 'unlisted';
  return fulfillmentDetails?.isFreeShipping ? 'freeShipping' : undefined;
}

const useStyles = makeStyles(({ spacing }) => ({
  label: { position: 'absolute', bottom: spacing(2) },
  left: { left: spacing(2) },
  right: { right: spacing(2) },
}));
