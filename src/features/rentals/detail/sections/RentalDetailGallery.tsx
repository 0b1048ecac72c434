import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { ItemImageCarousel } from '@/domain/listing/ItemImageCarousel';
import { Image } from '@/kit/core/Image';
import { SkeletonImage } from '@/kit/core/Skeleton';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { useRentalDetailData } from '../RentalDetailContext';
import { photoMessage } from './sections.messages';

const HEIGHT = 215;

/** The photos of the building. */
export function RentalDetailGallery() {
  const { rental, loading } = useRentalDetailData();
  const { width } = useWindowDimensions();
  const count = rental?.property?.images.length ?? 0;
  if (!rental && !loading) return null;
  if (count > 0) return <Photos key={`${rental?.id}:${count}`} />;
  return loading ? (
    <SkeletonImage variant="rectangular" width={width} height={HEIGHT} />
  ) : (
    <Image cx={{ width, height: HEIGHT }} />
  );
}

function Photos() {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const { rental, loading } = useRentalDetailData();
  const { navigateToRentalDetailGallery } = useRentalsNavigation();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const photos = rental?.property?.images ?? [];
  const images = photos.map(({ detail }, index) => ({
    src: detail ?? '',
    alt: formatMessage(photoMessage, { position: index + 1, count: photos.length }),
  }));
  return (
    <ItemImageCarousel
      width={width}
      height={HEIGHT}
      images={images}
      previewSrc={rental?.image?.thumbnail ?? undefined}
      selectedIndex={selectedIndex}
      onSelect={setSelectedIndex}
      onClick={
        loading ? undefined : (index) => navigateToRentalDetailGallery({ index, galleryImages: images })
      }
      testId="RentalDetailGallery"
    />
  );
}
