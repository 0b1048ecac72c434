import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { CarouselNavIcon } from '@/domain/listing/CarouselNavIcon';
import { Box } from '@/kit/core/Box';
import { Carousel } from '@/kit/core/carousel/Carousel';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import { LDPanAndZoomableImage } from '@/kit/native/LDPanAndZoomableImage';
import type { PhotoGalleryParams } from '@/navigation/routes/LDNavigableRoute';
import { hasMouse } from '@/platform/screen/pointer';
import { photoMessage } from '../itemDetail.messages';

export const usePhotoGalleryWidth = () => useWindowDimensions().width;

interface PhotoPagerProps extends Pick<PhotoGalleryParams, 'photos'> {
  selectedIndex: number;
  onSelect: (index: number) => void;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
}

/** The photos side by side, each as large as the screen allows. */
export function PhotoPager({ photos, selectedIndex, onSelect, isZoomed, onZoomChange }: PhotoPagerProps) {
  const { formatMessage } = useIntl();
  const width = usePhotoGalleryWidth();
  const { size, onLayout } = useComponentSize();
  // Only the photos beside those that have been seen are fetched.
  const [seen, setSeen] = useState({ first: selectedIndex, last: selectedIndex });
  if (selectedIndex < seen.first) setSeen({ ...seen, first: selectedIndex });
  if (selectedIndex > seen.last) setSeen({ ...seen, last: selectedIndex });

  return (
    <Box cx={{ flex: 1 }} onLayout={onLayout}>
      {size.height > 0 && (
        <Carousel
          width={width}
          height={size.height}
          selectedIndex={selectedIndex}
          onSelect={onSelect}
          scrollEnabled={!isZoomed}
          showSlideNav={hasMouse}
          prevNavIcon={<CarouselNavIcon Icon={ChevronLeftOutlined} />}
          nextNavIcon={<CarouselNavIcon Icon={ChevronRightOutlined} />}
        >
          {photos.map(({ uuid, detailFull, detailSquare }, index) => {
            const isWanted = index >= seen.first - 1 && index <= seen.last + 1;
            const { url } = detailFull ?? detailSquare ?? {};
            return (
              <Box key={uuid || index} cx={{ flex: 1 }}>
                {isWanted && url && (
                  <LDPanAndZoomableImage
                    imageUri={url}
                    alt={formatMessage(photoMessage, { position: index + 1, count: photos.length })}
                    isShown={index === selectedIndex}
                    onZoomChange={onZoomChange}
                  />
                )}
              </Box>
            );
          })}
        </Carousel>
      )}
    </Box>
  );
}
