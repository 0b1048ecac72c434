import { ModularFeedListingFlags } from '@/graphql/generated/schema';
import type { FeedListing } from '../tiles';
import { GoodDealTileBadgeVisibilityBox } from './GoodDealTileBadgeVisibilityBox';
import { LDFeedItemOverlay } from './LDFeedItemOverlay';
import { PremiumEarlyAccessTileWrapper } from './PremiumEarlyAccessTileWrapper';
import { PriceBadge } from './PriceBadge';
import { PromotedPill } from './PromotedPill';
import { PromotedTileIconWrapper } from './PromotedTileIconWrapper';

const { EarlyAccess, FreeShipping, GoodDeal, ShowShippingIcon, SoldOut } = ModularFeedListingFlags;

interface TileMarksProps {
  listing: FeedListing;
  feedIndex: number;
  priceBadgeEnabled?: boolean;
  isPromoted?: boolean;
  hasPillTitle?: boolean;
  hasPillIcon?: boolean;
  baseTestID?: string;
}

/** Marks over the corners of a tile's photo: one each, the most telling. */
export const TileMarks = (props: TileMarksProps) => (
  <>
    <TopMark {...props} />
    <BottomMark {...props} />
  </>
);

function TopMark({ listing, feedIndex, isPromoted, hasPillTitle, hasPillIcon }: TileMarksProps) {
  const { flags } = listing;
  if (flags?.includes(EarlyAccess)) return <PremiumEarlyAccessTileWrapper />;
  if (isPromoted && (hasPillTitle || hasPillIcon))
    return <PromotedPill hasTitle={hasPillTitle} hasIcon={hasPillIcon} />;
  if (!flags?.includes(GoodDeal)) return null;
  return (
    <GoodDealTileBadgeVisibilityBox
      // Tiles are recycled: another listing in one is seen anew.
      key={listing.listingId}
      listingId={listing.listingId}
      price={listing.price}
      feedIndex={feedIndex}
    />
  );
}

function BottomMark({
  listing,
  priceBadgeEnabled,
  isPromoted,
  hasPillTitle,
  hasPillIcon,
  baseTestID,
}: TileMarksProps) {
  const { flags, formattedPrice, formattedOriginalPrice } = listing;
  if (flags?.includes(SoldOut)) return <LDFeedItemOverlay variant="sold" baseTestID={baseTestID} />;
  const shipping = flags?.includes(FreeShipping) ? 'free-shipping' : 'shipping';
  return (
    <>
      {priceBadgeEnabled && <PriceBadge price={formattedPrice} originalPrice={formattedOriginalPrice} />}
      {!priceBadgeEnabled && flags?.includes(ShowShippingIcon) && (
        <LDFeedItemOverlay variant={shipping} baseTestID={baseTestID} />
      )}
      {isPromoted && !hasPillTitle && !hasPillIcon && <PromotedTileIconWrapper />}
    </>
  );
}
