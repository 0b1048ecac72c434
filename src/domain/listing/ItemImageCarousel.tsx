import { type ReactNode, type Ref, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Carousel } from '@/kit/core/carousel/Carousel';
import { CarouselPagination } from '@/kit/core/carousel/CarouselPagination';
import { Image } from '@/kit/core/Image';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { hasMouse } from '@/platform/screen/pointer';
import { CarouselNavIcon } from './CarouselNavIcon';

export interface CarouselImage {
  src: string;
  alt: string;
}

export interface ItemImageCarouselProps {
  images: readonly CarouselImage[];
  /** Preview of the first image, in a size that is already here: it stays until the large one has arrived. */
  previewSrc?: string;
  width: number;
  height: number;
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** A photo has been tapped. */
  onClick?: (index: number) => void;
  onDragEnded?: (index: number) => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  /** Content over the images. */
  children?: ReactNode;
  /** Bottom inset: what the children take of the lower edge. The position stands above it. */
  bottomInset?: number;
}

/** Photos of a detail page, to be swiped through. */
export function ItemImageCarousel({
  images,
  previewSrc,
  width,
  height,
  selectedIndex,
  onSelect,
  onClick,
  onDragEnded,
  cx,
  testId,
  ref,
  children,
  bottomInset = 0,
}: ItemImageCarouselProps) {
  const styles = useStyles();
  const [cover, ...others] = images;
  // Photos are fetched when the one before is shown: most people look at the first ones only.
  const [farthest, setFarthest] = useState(selectedIndex);
  if (selectedIndex > farthest) setFarthest(selectedIndex);
  const clickOn = (index: number) => onClick && (() => onClick(index));

  return (
    <Box ref={ref} cx={[{ width, height }, cx]}>
      <Carousel
        testId={testId}
        width={width}
        height={height}
        selectedIndex={selectedIndex}
        onSelect={onSelect}
        onDragEnded={onDragEnded}
        showSlideNav={hasMouse}
        prevNavIcon={<CarouselNavIcon Icon={ChevronLeftOutlined} />}
        nextNavIcon={<CarouselNavIcon Icon={ChevronRightOutlined} />}
      >
        {cover && <Slide key="cover" image={cover} previewSrc={previewSrc} isWanted onClick={clickOn(0)} />}
        {others.map((image, index) => (
          <Slide key={image.src} image={image} isWanted={index <= farthest} onClick={clickOn(index + 1)} />
        ))}
      </Carousel>
      {images.length > 1 && (
        <CarouselPagination
          selectedIndex={selectedIndex}
          count={images.length}
          cx={[styles.position, { marginBottom: bottomInset }]}
        />
      )}
      {children}
    </Box>
  );
}

interface SlideProps {
  image: CarouselImage;
  previewSrc?: string;
  isWanted: boolean;
  onClick?: () => void;
}

function Slide({ image, previewSrc, isWanted, onClick }: SlideProps) {
  const styles = useStyles();
  return (
    <ButtonBase
      // The label names the button, as the photo that would do so may not be here yet.
      aria-label={image.alt}
      feedback={false}
      disabled={!onClick}
      onClick={onClick}
      cx={styles.slide}
    >
      {previewSrc && <Image src={previewSrc} priority="high" cx={styles.photo} />}
      {isWanted && <Image {...image} cx={[styles.photo, styles.transparent]} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  slide: { flex: 1, backgroundColor: palette.common.quartz },
  photo: { position: 'absolute', inset: 0 },
  transparent: { backgroundColor: 'transparent' },
  position: { position: 'absolute', left: spacing(2), bottom: spacing(2), pointerEvents: 'none' },
}));
