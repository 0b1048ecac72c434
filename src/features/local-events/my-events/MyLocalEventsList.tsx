import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { LocalEventsOutlined } from '@/kit/core/icons/LocalEventsOutlined';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import { MyEventsListSkeleton } from './MyEventsListSkeleton';
import { MyLocalEventTile } from './MyLocalEventTile';
import { myEventsMessages as messages } from './myEvents.messages';
import type { MyLocalEvent, MyLocalEventData } from './useGetMyLocalEventData';

/** Height of the post button, which floats over the end of the list. */
const POST_BUTTON = 80;

export function MyLocalEventsList(data: MyLocalEventData) {
  const list = useRef<FastListRef<MyLocalEvent>>(null);
  useSetScrollAwayScrollViewRef(list);
  const { contentContainerStyle, ...scrollProps } = useScrollAwayListProps();
  const { totalHeight } = useBottomTabBarStyle();
  return (
    <FastList
      ref={list}
      data={data.myEvents}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <MyLocalEventTile eventData={item} />}
      showItemSeparator
      refreshing={data.refreshing}
      onRefresh={data.onRefresh}
      onEndReached={data.fetchMoreEvents}
      hasMoreItems={data.hasNextPage}
      ListEmptyComponent={
        data.loading ? (
          <MyEventsListSkeleton />
        ) : (
          <ListEmptyWrapper height="60%">
            <NoEvents {...data} />
          </ListEmptyWrapper>
        )
      }
      {...scrollProps}
      contentContainerStyle={{ ...contentContainerStyle, paddingBottom: totalHeight + POST_BUTTON }}
      testId="MyLocalEventsList"
    />
  );
}

function NoEvents({ error, onRefresh, isFiltered, onReset }: MyLocalEventData) {
  const { formatMessage } = useIntl();
  if (error) {
    const retry = { label: formatMessage(messages.retry), isRetry: true, onPress: onRefresh };
    return <ErrorState error={error} actions={[retry]} />;
  }
  return (
    <EmptyState
      icon={<LocalEventsOutlined fontSize="large" />}
      title={formatMessage(isFiltered ? messages.nothingFound : messages.emptyTitle)}
      description={!isFiltered && formatMessage(messages.emptyDescription)}
      actions={
        isFiltered && (
          <Button variant="primary" onClick={onReset}>
            {formatMessage(messages.resetFilters)}
          </Button>
        )
      }
    />
  );
}
