import { memo } from 'react';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type FeedTile, getListingFromTile } from './tiles';

export interface LDFeedItemProps {
  tile: FeedTile;
  feedIndex: number;
  onClick?: (tile: FeedTile, feedIndex: number) => void;
  baseTestID?: string;
}

export const LDFeedItem = memo(function LDFeedItem({
  tile,
  feedIndex,
  onClick,
  baseTestID,
}: LDFeedItemProps) {
  const styles = useStyles();
  const listing = getListingFromTile(tile);
  const label = [listing?.title, listing?.formattedPrice, listing?.locationName].filter(Boolean).join(', ');
  return (
    <ButtonBase
      aria-label={label}
      cx={styles.root}
      onClick={() => onClick?.(tile, feedIndex)}
      testId={baseTestID}
    >
      <Image src={listing?.image?.url} cx={styles.photo} />
    </ButtonBase>
  );
});

export const FEED_ITEM_BORDER_RADIUS = 4;

const useStyles = makeStyles(() => ({
  root: { height: '100%' },
  photo: { flex: 1, borderRadius: FEED_ITEM_BORDER_RADIUS },
}));
