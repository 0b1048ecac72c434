import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { ItemDetailLabel } from '@/domain/listing/ItemDetailLabel';
import { ItemImageCarousel } from '@/domain/listing/ItemImageCarousel';
import type { Listing, ListingPhoto } from '@/graphql/generated/schema';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useItemDetailData } from '../ItemDetailDataContext';
import { photoMessage } from '../itemDetail.messages';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

type Status = Pick<Partial<Listing>, 'isSold' | 'isUnlisted' | 'isRemoved' | 'fulfillmentDetails'>;

/** The photos: as wide as the window, and never so high that the price would lie below it. */
export function ItemDetailGallery() {
  const { listing, previewSrc } = useItemDetailData();
  const { logPhotoSwipe } = useItemDetailAnalytics();
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const window = useWindowDimensions();
  const photos = (listing.isRemoved ? [] : (listing.photos ?? [])).flatMap(getMainVariant);
  const [cover] = photos;
  const natural = cover ? (cover.height * window.width) / cover.width : 0;
  const size = {
    width: window.width,
    height: Math.min(0.65 * window.height, Math.max(0.37 * window.height, natural)),
  };
  const label = getStatusLabel(listing);

  if (!cover) return <Image cx={size} />;
  return (
    <ItemImageCarousel
      {...size}
      images={photos.map(({ url }, index) => ({
        src: url,
        alt: formatMessage(photoMessage, { position: index + 1, count: photos.length }),
      }))}
      previewSrc={previewSrc}
      onDragEnded={logPhotoSwipe}
    >
      {label && <ItemDetailLabel variant={label} cx={styles.label} />}
    </ItemImageCarousel>
  );
}

/** A photo without a width can't be shown. */
function getMainVariant({ detailSquare, detailFull }: ListingPhoto) {
  const { url, width, height } = detailSquare ?? detailFull ?? {};
  return url && width ? [{ url, width, height: height ?? 0 }] : [];
}

function getStatusLabel({ isSold, isUnlisted, fulfillmentDetails }: Status) {
  if (isSold) return 'sold';
  if (isUnlisted) return 'unlisted';
  return fulfillmentDetails?.isFreeShipping ? 'freeShipping' : undefined;
}

const useStyles = makeStyles(({ spacing }) => ({
  label: { position: 'absolute', right: spacing(2), bottom: spacing(2) },
}));
