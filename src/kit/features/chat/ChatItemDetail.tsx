import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { CarouselPagination } from '@/kit/core/carousel/CarouselPagination';
import { CarouselSlide } from '@/kit/core/carousel/CarouselSlide';
import { CarouselThumbnail } from '@/kit/core/carousel/CarouselThumbnail';
import { Divider } from '@/kit/core/Divider';
import { Image } from '@/kit/core/Image';
import { MissingPhoto } from '@/kit/core/icons/MissingPhoto';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { callForDetailsMessage } from '../listings/listingItem.messages';
import { chatItemDetailMessages as messages } from './chatItemDetail.messages';

export interface ChatItemDetailProps {
  images: readonly { src: string; alt: string }[];
  title: string;
  price?: number | string;
  itemRemoved?: boolean;
  /** Hides the price: the seller tells it on the phone only. */
  callForDetails?: boolean;
  onSeeItemDetails: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** What a conversation is about, beside it on a wide screen. */
export function ChatItemDetail({
  images,
  title,
  price,
  itemRemoved = false,
  callForDetails = false,
  onSeeItemDetails,
  testId,
  ref,
}: ChatItemDetailProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [index, setIndex] = useState(0);
  const photo = images[index] ?? images[0];
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {itemRemoved ? (
        <>
          <Box cx={styles.missing}>
            <MissingPhoto cx={styles.missingIcon} />
          </Box>
          <Divider />
        </>
      ) : (
        photo && (
          <>
            <Box cx={styles.photo}>
              <CarouselSlide
                aria-label={photo.alt}
                onClick={onSeeItemDetails}
                testId={testId && `${testId}SlideImage`}
              >
                <Image src={photo.src} ratio={1} />
              </CarouselSlide>
            </Box>
            <CarouselPagination variant="thumbnails" selectedIndex={index} onSelect={setIndex}>
              {images.map(({ src, alt }) => (
                <CarouselThumbnail key={src} src={src} alt={alt} />
              ))}
            </CarouselPagination>
            <Divider />
          </>
        )
      )}
      <Text variant="primaryBody1">{itemRemoved ? formatMessage(messages.itemRemoved) : title}</Text>
      <Text variant="h2" cx={styles.price}>
        {callForDetails
          ? formatMessage(callForDetailsMessage)
          : formatMoney(price, MoneyTrimType.NoDoubleZeros)}
      </Text>
      {!itemRemoved && (
        <Button
          size="small"
          variant="secondary"
          onClick={onSeeItemDetails}
          testId={testId && `${testId}SeeItemDetails`}
        >
          {formatMessage(messages.seeItemDetails)}
        </Button>
      )}
    </Box>
  );
}

const WIDTH = 395;

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { width: WIDTH, maxWidth: '100%', gap: spacing(2) },
  photo: { aspectRatio: 1 },
  missing: {
    height: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.common.quartz,
  },
  missingIcon: { width: 96, height: 96 },
  price: { fontSize: 32, lineHeight: 36 },
}));
