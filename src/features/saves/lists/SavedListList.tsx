import { Box } from '@/kit/core/Box';
import { FastList } from '@/kit/core/list/FastList';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { Spinner } from '@/kit/core/Spinner';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';
import { SwipeableProvider } from '@/kit/core/swipeable/SwipeableProvider';
import { CreateListButton } from './CreateListButton';
import { SavedListRow } from './SavedListRow';
import { SavesScreenErrorState } from './SavesScreenErrorState';
import type { useSavedLists } from './useSavedLists';

/** The lists of saved items, below the floating header of the saves. */
export function SavedListList({
  loading,
  data,
  error,
  refetch,
  handleRefetch,
  isRefreshing,
}: ReturnType<typeof useSavedLists>) {
  const scrollAway = useScrollAwayListProps();
  const headerHeight = scrollAway.progressViewOffset;
  if (error)
    return <SavesScreenErrorState error={error} headerHeight={headerHeight} onRetry={handleRefetch} />;
  if (loading) {
    return (
      <Box cx={{ flex: 1, paddingTop: headerHeight }}>
        <Spinner cx={{ flex: 1 }} />
      </Box>
    );
  }
  return (
    <SwipeableProvider>
      {/* The lists come anew each time they are seen: a button for that would only be in their way. */}
      <RefreshPlaceContext value="header">
        <FastList
          {...scrollAway}
          data={data}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <SavedListRow item={item} index={index} />}
          refreshing={isRefreshing}
          onRefresh={handleRefetch}
          ListFooterComponent={<CreateListButton onCreated={refetch} testId="CreateListButton" />}
        />
      </RefreshPlaceContext>
    </SwipeableProvider>
  );
}
