import { memo, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { describeTile } from '@/domain/feed/tile/describeTile';
import { LDClickable } from '@/domain/feed/tile/LDClickable';
import { LDFeedItemBorder } from '@/domain/feed/tile/LDFeedItemBorder';
import type { FeedListing } from '@/domain/feed/tiles';
import { ModularFeedListingFlags } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDFeedItemPromotedLabel } from './LDFeedItemPromotedLabel';
import { LDFeedItemShippingLabel } from './LDFeedItemShippingLabel';
import { LDFeedItemSoldLabel } from './LDFeedItemSoldLabel';

const { IsMerchantListing, ShowShippingIcon, SoldOut } = ModularFeedListingFlags;

interface LDFeedItemTileContentsProps {
  listing: FeedListing;
  feedIndex: number;
  onClick?: () => void;
  isPromoted?: boolean;
  /** What stands under the photo. */
  renderDetails?: (listing: FeedListing) => ReactNode;
  hideLeftBorder?: boolean;
  hideRightBorder?: boolean;
  baseTestID?: string;
}

/** A listing among those of one seller: its photo with one label, and what is said below it. */
export const LDFeedItemTileContents = memo(function LDFeedItemTileContents({
  listing,
  feedIndex,
  onClick,
  isPromoted = false,
  renderDetails,
  hideLeftBorder = false,
  hideRightBorder = false,
  baseTestID = 'ld-feed-tile',
}: LDFeedItemTileContentsProps) {
  const { formatMessage } = useIntl();
  const testID = `${baseTestID}.item.${feedIndex}`;
  const url = listing.image?.url;
  const has = (flag: ModularFeedListingFlags) => listing.flags?.includes(flag) ?? false;
  const isSold = has(SoldOut);

  const reportPhoto = () =>
    LdAnalyticsDebug.logError(
      new Error(`Error fetching photo ${url} from listing ${listing.listingId}`),
      'Inventory of a business',
    );

  return (
    <LDClickable accessibilityLabel={describeTile(listing, isPromoted, formatMessage)} onClick={onClick}>
      <LDFeedItemBorder leftBorder={!hideLeftBorder} rightBorder={!hideRightBorder}>
        <Box>
          <LDRemoteImage
            source={{ uri: url }}
            width="100%"
            aspectRatio={1}
            resizeMode="cover"
            onError={reportPhoto}
            baseTestID={testID}
          />
          {has(ShowShippingIcon) && !isSold && <LDFeedItemShippingLabel baseTestID={testID} />}
          {isSold && <LDFeedItemSoldLabel baseTestID={testID} />}
          {isPromoted && !isSold && !has(IsMerchantListing) && (
            <LDFeedItemPromotedLabel baseTestID={testID} />
          )}
        </Box>
        {renderDetails?.(listing)}
      </LDFeedItemBorder>
    </LDClickable>
  );
});
