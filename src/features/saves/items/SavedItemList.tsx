import { FastList } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { SwipeableProvider } from '@/kit/core/swipeable/SwipeableProvider';
import { SavesScreenErrorState } from '../lists/SavesScreenErrorState';
import { SavedItemListEmptyState } from './SavedItemListEmptyState';
import { SavedItemRow } from './SavedItemRow';
import { useDeleteSavedListItem } from './useDeleteSavedListItem';
import type { useSavedItems } from './useSavedItems';

type SavedItemListProps = ReturnType<typeof useSavedItems> & { listId: string };

export function SavedItemList({
  listId,
  loading,
  refetching,
  data,
  error,
  hasMore,
  handleRefetch,
  handleLoadMore,
}: SavedItemListProps) {
  const deleteItem = useDeleteSavedListItem(listId);
  if (error) return <SavesScreenErrorState error={error} onRetry={handleRefetch} />;
  return (
    <SwipeableProvider>
      <RefreshPlaceContext value="header">
        <FastList
          data={data}
          keyExtractor={({ listingId }) => listingId}
          renderItem={({ item, index }) => <SavedItemRow item={item} index={index} onDelete={deleteItem} />}
          showItemSeparator
          hasMoreItems={hasMore}
          onEndReached={handleLoadMore}
          refreshing={refetching}
          onRefresh={handleRefetch}
          ListEmptyComponent={
            <ListEmptyWrapper>
              <SavedItemListEmptyState loading={loading} />
            </ListEmptyWrapper>
          }
        />
      </RefreshPlaceContext>
    </SwipeableProvider>
  );
}
