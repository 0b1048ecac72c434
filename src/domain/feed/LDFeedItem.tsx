import { memo } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { hasFeedDebugTools, LazyFeedDebugTileOverlay } from './debug/FeedDebugTools';
import { describeTile } from './tile/describeTile';
import { LDClickable } from './tile/LDClickable';
import { LDFeedItemBorder } from './tile/LDFeedItemBorder';
import { LDFeedItemContent } from './tile/LDFeedItemContent';
import { resolveMeta } from './tile/resolveMeta';
import { TileMarks } from './tile/TileMarks';
import { type FeedTile, getListingFromTile } from './tiles';

export const FEED_ITEM_BORDER_RADIUS = 4;

/** Presentation modifiers: other forms of the lines under the photo. */
export interface PresentationModifiers {
  /** Enhanced details: the place stands under the photo, and the price on it. */
  showEnhancedFeedDetails?: boolean;
  showVehicleDetails?: boolean;
}

export interface LDFeedItemProps {
  tile: FeedTile;
  feedIndex: number;
  onClick?: (tile: FeedTile, feedIndex: number, columnSpan?: number) => void;
  baseTestID?: string;
  /** Details under the photo: title, price and the like. */
  shouldShowDetails?: boolean;
  shouldHidePrice?: boolean;
  presentationModifiers?: PresentationModifiers;
  /** Right border: a line parts a tile from the next, except at the right edge of the grid. */
  hideRightBorder?: boolean;
  /** Price badge: the price lies on the photo. */
  priceBadgeEnabled?: boolean;
  /** Promoted tiles: the seller pays for showing them. */
  isPromoted?: boolean;
  hasPillTitle?: boolean;
  hasPillIcon?: boolean;
  style?: Cx;
}

/** A listing in a feed: its photo, what there is to know about it at a glance, and a press to open it. */
export const LDFeedItem = memo(function LDFeedItem({
  tile,
  feedIndex,
  onClick,
  baseTestID,
  shouldShowDetails = false,
  shouldHidePrice,
  presentationModifiers,
  hideRightBorder,
  priceBadgeEnabled,
  style,
  ...marks
}: LDFeedItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const listing = getListingFromTile(tile);
  const photo = (
    <>
      {listing?.image?.url ? (
        <Image src={listing.image.url} cx={styles.photo} />
      ) : (
        <Box cx={[styles.photo, styles.withoutPhoto]}>
          <Text variant="tertiaryBody1" color="secondary" align="center" numberOfLines={3}>
            {listing?.title}
          </Text>
        </Box>
      )}
      {listing && (
        <TileMarks
          {...marks}
          listing={listing}
          feedIndex={feedIndex}
          priceBadgeEnabled={priceBadgeEnabled || presentationModifiers?.showEnhancedFeedDetails}
          baseTestID={baseTestID}
        />
      )}
    </>
  );
  return (
    <LDClickable
      accessibilityLabel={listing && describeTile(listing, marks.isPromoted, formatMessage)}
      style={[styles.root, style]}
      onClick={() => onClick?.(tile, feedIndex)}
      baseTestID={baseTestID}
    >
      {shouldShowDetails ? (
        <LDFeedItemBorder leftBorder={false} topBorder={false} rightBorder={!hideRightBorder}>
          <Box cx={styles.photo}>{photo}</Box>
          <LDFeedItemContent
            title={listing?.title}
            price={listing?.formattedPrice}
            meta={resolveMeta({ ...listing, ...presentationModifiers })}
            locationName={listing?.locationName}
            baseTestID={baseTestID}
            shouldHidePrice={shouldHidePrice}
            {...presentationModifiers}
          />
        </LDFeedItemBorder>
      ) : (
        photo
      )}
      {hasFeedDebugTools && <LazyFeedDebugTileOverlay entityId={listing?.listingId} feedIndex={feedIndex} />}
    </LDClickable>
  );
});

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { height: '100%', borderRadius: FEED_ITEM_BORDER_RADIUS, overflow: 'hidden' },
  photo: { flex: 1 },
  withoutPhoto: { justifyContent: 'center', padding: spacing(1), backgroundColor: palette.common.quartz },
}));
