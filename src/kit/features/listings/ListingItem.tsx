import type { ReactElement, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ListingItemOverlay, type ListingItemOverlayVariant } from './ListingItemOverlay';
import { ListingTilePlaceholder } from './ListingTilePlaceholder';
import { callForDetailsMessage, listingItemLabelMessage, overlayMessages } from './listingItem.messages';

export interface ListingItemContent {
  title: string;
  /** Price as it is shown. */
  price: string;
  /** Hides the price. */
  callForDetails?: boolean;
  /** Stands beside the price. */
  meta?: string;
  location?: string;
  image: { src?: string | null; alt?: string };
  promoted?: boolean;
  shippingAvailable?: boolean;
  freeShipping?: boolean;
  sold?: boolean;
}

export interface ListingItemProps {
  item: ListingItemContent;
  /** False until the item comes into view: only its shape is drawn. */
  inView: boolean;
  showContent?: boolean;
  showMeta?: boolean;
  /** For a grid that is a list to screen readers. */
  listItemComponent?: boolean;
  /** Overlay on the photo, in place of the mark of a promoted item. */
  ListingItemOverlayComponent?: ReactElement;
  onClick: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Height of the texts below the photo on small screens, for grids that work out their row heights. */
export const LISTING_ITEM_CONTENT_HEIGHT = 56;

/** All marks that an item bears, the one first that a screen reader names. */
const getOverlays = ({ promoted, shippingAvailable, freeShipping, sold }: ListingItemContent) =>
  [
    promoted && 'promoted',
    shippingAvailable && !freeShipping && 'shipping',
    freeShipping && 'free-shipping',
    sold && 'sold',
  ].filter((overlay): overlay is ListingItemOverlayVariant => Boolean(overlay));

/** An item in a grid: its photo, and below it what it is, costs and where. */
export function ListingItem({
  item,
  inView,
  showContent = false,
  showMeta = false,
  listItemComponent = false,
  ListingItemOverlayComponent,
  onClick,
  cx,
  testId,
  ref,
}: ListingItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const { title, image, location = '' } = item;
  const price = item.callForDetails ? formatMessage(callForDetailsMessage) : item.price;
  const meta = (showMeta && item.meta) || '';
  const overlays = getOverlays(item);
  const [named] = overlays;

  const overlaysAt = (places: readonly ListingItemOverlayVariant[]) =>
    overlays
      .filter((variant) => places.includes(variant))
      .map((variant) =>
        variant === 'promoted' && ListingItemOverlayComponent ? (
          <Box key={variant}>{ListingItemOverlayComponent}</Box>
        ) : (
          <ListingItemOverlay key={variant} variant={variant} testId={testId && `${testId}${variant}`} />
        ),
      );

  const tile = (
    <ButtonBase
      ref={ref}
      role="link"
      aria-label={formatMessage(listingItemLabelMessage, {
        title,
        price,
        meta,
        location,
        overlay: named ? formatMessage(overlayMessages[named]) : '',
      })}
      onClick={onClick}
      cx={cx}
      testId={testId}
    >
      {inView ? (
        <>
          <Box>
            <Image src={image.src} alt={image.alt} ratio={1} variant="rounded" />
            <Box cx={[styles.overlays, styles.top]}>{overlaysAt(['promoted', 'sold'])}</Box>
            <Box cx={[styles.overlays, styles.bottom]}>{overlaysAt(['shipping', 'free-shipping'])}</Box>
          </Box>
          {showContent && (
            <Box cx={[styles.texts, isMobile && styles.fixedHeight]}>
              <Text variant="primaryBody1" noWrap>
                {title}
              </Text>
              <Box cx={styles.price}>
                <Text noWrap>{price}</Text>
                {meta ? (
                  <Text noWrap cx={styles.meta}>
                    {meta}
                  </Text>
                ) : null}
              </Box>
              {!isMobile && location ? (
                <Text variant="secondaryBody2" color="secondary" noWrap>
                  {location}
                </Text>
              ) : null}
            </Box>
          )}
        </>
      ) : (
        <ListingTilePlaceholder isDesktop={!isMobile} showContent={showContent} />
      )}
    </ButtonBase>
  );
  return listItemComponent ? <Box role="listitem">{tile}</Box> : tile;
}

const useStyles = makeStyles(({ spacing }) => ({
  overlays: {
    position: 'absolute',
    left: spacing(0.5),
    right: spacing(0.5),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing(0.5),
  },
  top: { top: spacing(0.5) },
  bottom: { bottom: spacing(0.5) },
  texts: { paddingTop: spacing(0.5) },
  fixedHeight: { height: LISTING_ITEM_CONTENT_HEIGHT, overflow: 'hidden' },
  price: { flexDirection: 'row', gap: spacing(0.5) },
  meta: { flexShrink: 1 },
}));
