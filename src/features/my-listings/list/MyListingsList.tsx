import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { useHaptic } from '@/kit/core/hooks/useHaptic';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import { SwipeableProvider } from '@/kit/core/swipeable/SwipeableProvider';
import { useMyListingsListItemCta } from '../actions/useMyListingsListItemCta';
import { type MyListing, useMyListingsData } from '../data/MyListingsDataContext';
import { useMyListingsEdit } from '../edit/MyListingsEditProvider';
import { MyListingsPromotionResultsRow } from '../promotion/MyListingsPromotionResultsRow';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { emptyStateMessages as messages } from './emptyState.messages';
import { MyListingsEmptyState } from './MyListingsEmptyState';
import { MyListingsListItem } from './MyListingsListItem';
import { MyListingsSkeleton } from './MyListingsSkeleton';
import { useRunRowAction } from './useRunRowAction';

interface MyListingsListProps {
  listings: readonly MyListing[];
  loading: boolean;
  refreshing: boolean;
  hasNextPage: boolean;
  onEndReached: () => Promise<void>;
  onRefresh: () => void;
  error?: unknown;
  isArchived: boolean;
}

/** Pages are asked for while so many screens of rows are still below. */
const SCREENS_AHEAD = 3;
/** Height of the post button, which floats over the end of the list. */
const POST_BUTTON = 80;

/** The seller's own listings, with all that can be done with each. */
export function MyListingsList({
  listings,
  loading,
  refreshing,
  hasNextPage,
  onEndReached,
  onRefresh,
  error,
  isArchived,
}: MyListingsListProps) {
  const { formatMessage } = useIntl();
  const list = useRef<FastListRef<MyListing>>(null);
  useSetScrollAwayScrollViewRef(list);
  const { contentContainerStyle, ...scrollProps } = useScrollAwayListProps();
  const { totalHeight } = useBottomTabBarStyle();
  const { isEditing, selectedListings } = useMyListingsEdit();
  const handlers = useRowHandlers();
  const selectedIds = new Set(selectedListings.map(({ id }) => id));

  const { question, hasPromotedListings } = useMyListingsData();
  const lastQuestion = useRef(question);
  useEffect(() => {
    if (lastQuestion.current !== question) list.current?.scrollToOffset({ offset: 0, animated: false });
    lastQuestion.current = question;
  }, [question]);

  const empty = error ? (
    <ErrorState
      error={error}
      actions={[{ label: formatMessage(messages.retry), isRetry: true, onPress: onRefresh }]}
    />
  ) : (
    <MyListingsEmptyState />
  );

  return (
    <SwipeableProvider>
      <FastList
        ref={list}
        data={listings}
        keyExtractor={({ listingId }) => listingId}
        extraData={`${isEditing} ${isArchived} ${listings.length} ${[...selectedIds].join()}`}
        renderItem={({ item, index }) => (
          <MyListingsListItem
            listing={item}
            index={index}
            isChecked={selectedIds.has(item.listingId)}
            isArchived={isArchived}
            isEditing={isEditing}
            {...handlers}
          />
        )}
        ListHeaderComponent={<MyListingsPromotionResultsRow hasPromotedItems={hasPromotedListings} />}
        showItemSeparator
        hasMoreItems={hasNextPage && !error}
        onEndReached={onEndReached}
        onEndReachedThreshold={SCREENS_AHEAD}
        // Rows must keep their places while somebody chooses among them.
        onRefresh={isEditing ? undefined : onRefresh}
        refreshing={refreshing}
        ListEmptyComponent={
          loading ? <MyListingsSkeleton /> : <ListEmptyWrapper height="60%">{empty}</ListEmptyWrapper>
        }
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...scrollProps}
        contentContainerStyle={{ ...contentContainerStyle, paddingBottom: totalHeight + POST_BUTTON }}
        testId="MyListingsList"
      />
    </SwipeableProvider>
  );
}

/** Handlers of rows keep their identity: a new function would draw every row again. */
function useRowHandlers() {
  const { hapticFeedback } = useHaptic();
  const { isEditing, toggleEditMode, handleSelectListing, handleClearListing } = useMyListingsEdit();
  const cta = useMyListingsListItemCta();
  const runRowAction = useRunRowAction(cta);
  const { logArchiveSwipeClicked, logUnarchiveSwipeClicked } = useMyListingsAnalytics();
  return {
    onClick: useStableCallback(cta.handleItemClick),
    onArchivePress: useStableCallback((listing: MyListing) => {
      logArchiveSwipeClicked(listing.listingId);
      void cta.handleArchive(listing);
    }),
    onUnarchivePress: useStableCallback((listing: MyListing) => {
      logUnarchiveSwipeClicked(listing.listingId);
      void cta.handleUnarchive(listing);
    }),
    onAction: useStableCallback(runRowAction),
    onDismissNotice: useStableCallback(
      (listingId: string) => void cta.handleDismissShippingPopdown(listingId),
    ),
    onCheckboxChange: useStableCallback((listing: MyListing, selected: boolean) =>
      selected ? handleSelectListing(listing) : handleClearListing(listing),
    ),
    onLongPress: useStableCallback((listing: MyListing) => {
      if (isEditing) return;
      hapticFeedback('light');
      handleSelectListing(listing);
      toggleEditMode();
    }),
  };
}
