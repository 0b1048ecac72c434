import { useIntl } from 'react-intl';
import { isLowEndDeviceCached } from '@/config/isLowEndDeviceCached';
import { LD_FEED_ITEM_DETAILS_TILE_MODIFIER } from '@/domain/feed/grid/sizes';
import { EmptyState } from '@/kit/core/EmptyState';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDGrid } from '@/kit/native/LDGrid';
import { useInventoryDataProvider } from './InventoryDataProvider';
import { inventoryMessages as messages } from './inventory.messages';
import { PublicProfileInventoryItem } from './PublicProfileInventoryItem';

const COLUMNS = 2;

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
  const { items, loadingFirstPage, error, refetch, fetchMoreItems, hasMoreItems, refreshing } =
    useInventoryDataProvider();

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

  return (
    <LDGrid
      data={items.map((item) => ({ colSpan: 1, rowSpan: 1, item }))}
      keyExtractor={({ item }) => String(item.listingId ?? item.id)}
      columns={COLUMNS}
      rowHeightModifier={LD_FEED_ITEM_DETAILS_TILE_MODIFIER}
      onEndReached={fetchMoreItems}
      hasMoreItems={hasMoreItems}
      refreshing={refreshing}
      onRefresh={() => void refetch()}
      useLowPerformanceSettings={isLowEndDeviceCached}
      renderItem={({ item }, index, gridInfo) => (
        <PublicProfileInventoryItem
          item={item}
          index={index}
          gridInfo={gridInfo}
          screenName={screenName}
          isSubPrimeDealer={isSubPrimeDealer}
        />
      )}
    />
  );
}
