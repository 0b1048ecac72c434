import { useIntl } from 'react-intl';
import { LDFeedItemContent } from '@/domain/feed/tile/LDFeedItemContent';
import { resolveMeta } from '@/domain/feed/tile/resolveMeta';
import { callForPriceMessage } from '@/domain/listing/callForPrice.messages';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import type { GridInfo } from '@/kit/native/LDGrid';
import { transformListingIntoModularFeedListing } from '../items/transformListingIntoModularFeedListing';
import { useHandleClickFeedItem } from '../items/useHandleClickFeedItem';
import type { InventoryItem } from './InventoryDataProvider';
import { LDFeedItemTileContents } from './LDFeedItemTileContents';

interface PublicProfileInventoryItemProps {
  item: InventoryItem;
  index: number;
  gridInfo: GridInfo;
  screenName: string;
  /** Prices are told on the phone only. */
  isSubPrimeDealer: boolean;
}

/** One of the things that a business sells. */
export function PublicProfileInventoryItem({
  item,
  index,
  gridInfo: { col, colSpan, columns },
  screenName,
  isSubPrimeDealer,
}: PublicProfileInventoryItemProps) {
  const { formatMessage } = useIntl();
  const openItem = useHandleClickFeedItem(screenName);
  const transformed = transformListingIntoModularFeedListing(item);
  const listing = isSubPrimeDealer
    ? { ...transformed, formattedPrice: formatMessage(callForPriceMessage) }
    : transformed;
  return (
    <LDFeedItemTileContents
      listing={listing}
      feedIndex={index}
      hideLeftBorder={col === 0}
      hideRightBorder={col + colSpan === columns}
      onClick={() =>
        openItem({
          __typename: 'ModularFeedTileListing',
          tileId: '',
          tileType: ModularFeedTileType.Listing,
          listing,
        })
      }
      renderDetails={({ title, formattedPrice }) => (
        <LDFeedItemContent title={title} price={formattedPrice} meta={resolveMeta(listing)} />
      )}
    />
  );
}
