import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { Dialog, type DialogCloseReason, type DialogProps } from '../dialog/Dialog';
import { DialogTitle } from '../dialog/DialogTitle';
import { Hidden } from '../Hidden';
import { useMediaQuery } from '../hooks/useMediaQuery';
import { Image, type ImageProps } from '../Image';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronRightOutlined } from '../icons/ChevronRightOutlined';
import { CloseOutlined } from '../icons/CloseOutlined';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { useAccessibility } from '../useAccessibility';
import { Carousel, type CarouselProps } from './Carousel';
import { CarouselPagination, type CarouselPaginationProps } from './CarouselPagination';
import { CarouselSlide } from './CarouselSlide';
import { CarouselThumbnail } from './CarouselThumbnail';
import { imageGalleryMessages as messages } from './imageGallery.messages';

interface Picture {
  src: string;
  alt: string;
}

export interface GalleryImage {
  detail: Picture;
  thumb: Picture;
}

export interface ImageGalleryProps extends Omit<DialogProps, 'onClose' | 'children'> {
  images: readonly GalleryImage[];
  /** Index of the picture shown at each opening; without it, the picture shown last. */
  slideIndexOnOpen?: number;
  /** Gets the index of the shown picture. */
  onClose?: (index: number, event: unknown, reason: DialogCloseReason | 'closeClick') => void;
  /** Shown for pictures that fail. */
  fallbackImage?: GalleryImage;
  imgProps?: Partial<ImageProps>;
  CarouselProps?: Partial<CarouselProps>;
  pagination?: CarouselPaginationProps['variant'];
}

/** Pictures over the whole screen, one at a time. */
export function ImageGallery({
  images,
  open,
  slideIndexOnOpen,
  onClose,
  fallbackImage,
  imgProps,
  CarouselProps: carouselProps,
  pagination,
  testId,
  cx,
  ...props
}: ImageGalleryProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { breakpoints } = useTheme();
  const isWide = useMediaQuery(breakpoints.up('sm'));
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [index, setIndex] = useState(slideIndexOnOpen ?? 0);
  const [wasOpen, setWasOpen] = useState(open);
  if (open !== wasOpen) {
    setWasOpen(open);
    if (open && slideIndexOnOpen !== undefined) setIndex(slideIndexOnOpen);
  }

  const { setMessage } = useAccessibility();
  const saidIndex = useRef<number>(undefined);
  const altMsg = images[index]?.detail.alt;
  useEffect(() => {
    if (!open || altMsg === undefined || index === saidIndex.current) return;
    saidIndex.current = index;
    setMessage(formatMessage(messages.shown, { currentIndex: index + 1, altMsg }));
  }, [open, index, altMsg, setMessage, formatMessage]);

  const idOf = (part: string) => testId && `${testId}${part}`;
  return (
    <Dialog
      aria-labelledby="image-gallery-dialog-title"
      {...props}
      fullScreen
      open={open}
      onClose={(event, reason) => onClose?.(index, event, reason)}
      cx={[styles.backdrop, cx]}
      testId={testId}
    >
      <Hidden>
        <DialogTitle id="image-gallery">
          {formatMessage(messages.title, { numImages: images.length })}
        </DialogTitle>
        <Text>{formatMessage(messages.help)}</Text>
      </Hidden>
      <ButtonBase
        aria-label={formatMessage(messages.close)}
        onClick={(event) => onClose?.(index, event, 'closeClick')}
        cx={styles.close}
        testId={idOf('CloseButton')}
      >
        <CloseOutlined cx={styles.light} />
      </ButtonBase>
      <Box cx={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        {area.height > 0 && (
          <Carousel
            width={area.width}
            height={area.height}
            selectedIndex={index}
            onSelect={setIndex}
            showSlideNav={isWide}
            prevNavIcon={<ChevronLeftOutlined cx={styles.light} />}
            nextNavIcon={<ChevronRightOutlined cx={styles.light} />}
            testId={idOf('Carousel')}
            {...carouselProps}
          >
            {images.map(({ detail }, slide) => (
              <CarouselSlide key={detail.src} hidden={slide !== index}>
                <Image
                  src={detail.src}
                  alt={detail.alt}
                  fallbackSrc={fallbackImage?.detail.src}
                  resizeMode="scale-down"
                  {...imgProps}
                  cx={[styles.picture, imgProps?.cx]}
                />
              </CarouselSlide>
            ))}
          </Carousel>
        )}
      </Box>
      <Hidden>
        <Text component="h2">{formatMessage(messages.pagination)}</Text>
      </Hidden>
      <CarouselPagination
        variant={pagination}
        navigation={false}
        selectedIndex={index}
        onSelect={setIndex}
        cx={styles.pagination}
        testId={idOf('Pagination')}
      >
        {images.map(({ thumb }) => (
          <CarouselThumbnail key={thumb.src} {...thumb} fallbackSrc={fallbackImage?.thumb.src} />
        ))}
      </CarouselPagination>
    </Dialog>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  backdrop: { backgroundColor: `${palette.common.alwaysDark}e6` },
  close: { width: 56, height: 56, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
  light: { color: palette.common.alwaysLight },
  area: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1, backgroundColor: 'transparent' },
  pagination: { margin: spacing(1) },
}));
