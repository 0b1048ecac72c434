import { LDFeedItem, type LDFeedItemProps } from '@/domain/feed/LDFeedItem';
import { getListingFromTile, getSellerAdFromTile } from '@/domain/feed/tiles';
import { AdTileType } from '@/graphql/generated/schema';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { AdBox } from '../tracking/AdBox';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';

interface LDFeedSellerAdProps extends LDFeedItemProps {
  /** Columns of the tile: some promoted listings are drawn large. */
  columnSpan?: number;
}

/** A listing whose seller pays for showing it: it looks like any other, and is counted like an ad. */
export function LDFeedSellerAd({ onClick, columnSpan, ...props }: LDFeedSellerAdProps) {
  const { tile, feedIndex } = props;
  const { screenName } = useScreen();
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const payload = {
    trackableAd: { ...getSellerAdFromTile(tile), tileType: AdTileType.SellerTileAd },
    screenName,
    feedIndex,
    itemId: getListingFromTile(tile)?.listingId,
  };
  return (
    <AdBox payload={payload} cx={FILLS}>
      <LDFeedItem
        {...props}
        isPromoted
        onClick={() => {
          handleAdClickTracking(payload);
          onClick?.(tile, feedIndex, columnSpan);
        }}
      />
    </AdBox>
  );
}

const FILLS = { width: '100%', height: '100%' } as const;
