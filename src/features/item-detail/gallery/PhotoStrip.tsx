import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { baseMargin } from '@/kit/native/theme/useMargin';
import type { PhotoGalleryParams } from '@/navigation/routes/LDNavigableRoute';
import { photoMessage } from '../itemDetail.messages';

const THUMBNAIL_SELECTED_OPACITY = 1;
const THUMBNAIL_DEFAULT_OPACITY = 0.5;
const PHOTO_STRIP_SIZE = 48;
const PHOTO_STRIP_SEPARATION_STEP = 2;
const PHOTO_STRIP_START_MARGIN = 4;

const GAP = PHOTO_STRIP_SEPARATION_STEP * baseMargin;

interface PhotoStripProps extends Pick<PhotoGalleryParams, 'photos'> {
  selectedIndex: number;
  onSelect: (index: number) => void;
}

/** All photos in small, each of which leads to itself. */
export function PhotoStrip({ photos, selectedIndex, onSelect }: PhotoStripProps) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollViewInstance>(null);

  const bringIntoSight = useEffectEvent((animated: boolean) => {
    const middle = selectedIndex * (PHOTO_STRIP_SIZE + GAP) + PHOTO_STRIP_SIZE / 2;
    strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated });
  });
  useEffect(() => bringIntoSight(true), [selectedIndex]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={() => bringIntoSight(false)}
      style={root}
      contentContainerStyle={content}
    >
      {photos.map(({ uuid, squareSmall, list, detailSquare }, index) => (
        <ButtonBase
          key={uuid || index}
          aria-label={formatMessage(photoMessage, { position: index + 1, count: photos.length })}
          aria-pressed={index === selectedIndex}
          onClick={() => onSelect(index)}
          cx={{ opacity: index === selectedIndex ? THUMBNAIL_SELECTED_OPACITY : THUMBNAIL_DEFAULT_OPACITY }}
        >
          <Image src={(squareSmall ?? list ?? detailSquare)?.url} cx={thumbnail} />
        </ButtonBase>
      ))}
    </ScrollView>
  );
}

const root = { flexGrow: 0, flexShrink: 0 } as const;
const content = { gap: GAP, paddingHorizontal: PHOTO_STRIP_START_MARGIN };
const thumbnail = { width: PHOTO_STRIP_SIZE, height: PHOTO_STRIP_SIZE };
