import { useIntl } from 'react-intl';
import { isLowEndDeviceCached } from '@/config/isLowEndDeviceCached';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { LD_FEED_ITEM_DETAILS_TILE_MODIFIER } from '@/domain/feed/grid/sizes';
import { LDFeedItem } from '@/domain/feed/LDFeedItem';
import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { EmptyState } from '@/kit/core/EmptyState';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDGrid } from '@/kit/native/LDGrid';
import { transformListingIntoModularFeedListing } from '../items/transformListingIntoModularFeedListing';
import { useHandleClickFeedItem } from '../items/useHandleClickFeedItem';
import { type InventoryItem, useInventoryDataProvider } from './InventoryDataProvider';
import { inventoryMessages as messages } from './inventory.messages';

const COLUMNS = 2;

function reportPhoto(item: InventoryItem) {
  const url = transformListingIntoModularFeedListing(item).image?.url;
  LdAnalyticsDebug.logError(
    new Error(`Error fetching photo ${url} from listing ${item.listingId}`),
    'Inventory of a business',
  );
}

interface PublicProfileInventoryContentProps {
  screenName: string;
  /** Prices are told on the phone only. */
  isSubPrimeDealer: boolean;
}

/** Items that a business sells, in two columns. */
export function PublicProfileInventoryContent({
  screenName,
  isSubPrimeDealer,
}: PublicProfileInventoryContentProps) {
  const { formatMessage } = useIntl();
  const openItem = useHandleClickFeedItem(screenName);
  const { items, loadingFirstPage, error, refetch, fetchMoreItems, refreshing } = useInventoryDataProvider();

  if (error) return <LDCommonErrorState error={error} buttonHandler={refetch} />;
  if (loadingFirstPage) return <Spinner cx={{ flex: 1 }} />;
  if (items.length === 0) {
    return (
      <EmptyState
        icon={<SearchOutlined fontSize="large" />}
        title={formatMessage(messages.noSearchResults)}
      />
    );
  }

  function toTile(item: InventoryItem): FeedTile {
    const listing = transformListingIntoModularFeedListing(item);
    return {
      __typename: 'ModularFeedTileListing',
      tileId: '',
      tileType: ModularFeedTileType.Listing,
      listing: isSubPrimeDealer
        ? { ...listing, formattedPrice: formatMessage(messages.callForPrice) }
        : listing,
    };
  }

  return (
    <LDGrid
      data={items.map((item) => ({ colSpan: 1, rowSpan: 1, item }))}
      keyExtractor={({ item }) => String(item.listingId ?? item.id)}
      columns={COLUMNS}
      rowHeightModifier={LD_FEED_ITEM_DETAILS_TILE_MODIFIER}
      onEndReached={fetchMoreItems}
      refreshing={refreshing}
      onRefresh={() => void refetch()}
      useLowPerformanceSettings={isLowEndDeviceCached}
      renderItem={({ item }, index, { col, colSpan, columns }) => (
        <LDFeedItem
          tile={toTile(item)}
          feedIndex={index}
          onClick={openItem}
          shouldShowDetails
          hideRightBorder={col + colSpan === columns}
          onPhotoError={() => reportPhoto(item)}
          baseTestID={`inventory.items.${index}`}
        />
      )}
    />
  );
}
