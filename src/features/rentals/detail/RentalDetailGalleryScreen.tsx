import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import type { CarouselImage } from '@/domain/listing/ItemImageCarousel';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Carousel } from '@/kit/core/carousel/Carousel';
import { CarouselPagination } from '@/kit/core/carousel/CarouselPagination';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPanAndZoomableImage } from '@/kit/native/LDPanAndZoomableImage';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';

interface GalleryParams {
  /** Index of the photo to begin with. */
  index: number;
  galleryImages: readonly CarouselImage[];
}

const TEST_ID = 'RentalDetailGalleryScreen';

export function RentalDetailGalleryScreen() {
  const params = useRequiredRouteParams<GalleryParams>('galleryImages');
  useScreenEvents(RentalsRoute.RentalDetailGallery);
  return params ? <Gallery {...params} /> : null;
}

/** The photos of a building on the whole screen, to be enlarged. */
function Gallery({ index, galleryImages }: GalleryParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { size, onLayout } = useComponentSize();
  const [selectedIndex, setSelectedIndex] = useState(index);
  const [isZoomed, setIsZoomed] = useState(false);
  const count = galleryImages.length;
  return (
    <Screen
      name={RentalsRoute.RentalDetailGallery}
      cx={styles.screen}
      StatusBarProps={{ barStyle: 'light-content' }}
    >
      <BackButton
        icon="close"
        color="alwaysLight"
        aria-label={formatMessage(commonActions.close)}
        onClick={() => navigation.goBack()}
        cx={styles.close}
        testId={`${TEST_ID}CloseButton`}
      />
      <Box cx={styles.photos} onLayout={onLayout}>
        {size.height > 0 && (
          <Carousel
            width={width}
            height={size.height}
            selectedIndex={selectedIndex}
            onSelect={setSelectedIndex}
            // Fingers move the enlarged photo, not the row of photos.
            scrollEnabled={!isZoomed}
          >
            {galleryImages.map(({ src, alt }, position) => (
              <Box key={src} cx={styles.photo} testId={`${TEST_ID}${position}`}>
                {Math.abs(position - selectedIndex) <= 1 && (
                  <LDPanAndZoomableImage
                    imageUri={src}
                    alt={alt}
                    isShown={position === selectedIndex}
                    onZoomChange={setIsZoomed}
                  />
                )}
              </Box>
            ))}
          </Carousel>
        )}
      </Box>
      {count > 1 && (
        <CarouselPagination
          selectedIndex={selectedIndex}
          onSelect={setSelectedIndex}
          count={count}
          cx={styles.pagination}
          testId={`${TEST_ID}Pagination`}
        />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  screen: { backgroundColor: palette.common.alwaysDark },
  close: { marginLeft: spacing(2) },
  photos: { flex: 1 },
  photo: { flex: 1 },
  pagination: { marginVertical: spacing(2) },
}));
