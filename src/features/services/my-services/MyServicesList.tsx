import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { useSharedList } from '@/frame/useSharedList';
import { GetMyServicesDocument } from '@/graphql/generated/services';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import { MyServicesEmptyState } from './MyServicesEmptyState';
import { MyServicesScreenSkeleton } from './MyServicesScreenSkeleton';
import { myServicesMessages as messages } from './myServices.messages';
import type { OwnService } from './ownService';
import { ServiceListingTile } from './ServiceListingTile';

/** Height of the post button, which floats over the end of the list. */
const POST_BUTTON = 80;

/** List of the services that somebody offers. */
export function MyServicesList({ testId = 'MyServicesList' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { data, error, refresh, isRefreshing } = useSharedList(GetMyServicesDocument, { variables: {} });
  const list = useRef<FastListRef<OwnService>>(null);
  useSetScrollAwayScrollViewRef(list);
  const { contentContainerStyle, ...scrollProps } = useScrollAwayListProps();
  const { totalHeight } = useBottomTabBarStyle();

  function renderEmpty() {
    if (error) {
      const retry = { label: formatMessage(messages.retry), isRetry: true, onPress: refresh };
      return <ErrorState error={error} actions={[retry]} testId={`${testId}ErrorState`} />;
    }
    return <MyServicesEmptyState testId={`${testId}EmptyState`} />;
  }

  return (
    <FastList
      ref={list}
      data={data?.myServices?.services ?? []}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ServiceListingTile listing={item} testId={`${testId}Tile`} />}
      showItemSeparator
      onRefresh={refresh}
      refreshing={isRefreshing}
      ListEmptyComponent={
        data || error ? (
          <ListEmptyWrapper height="60%">{renderEmpty()}</ListEmptyWrapper>
        ) : (
          <MyServicesScreenSkeleton testId={`${testId}Skeleton`} />
        )
      }
      {...scrollProps}
      contentContainerStyle={{ ...contentContainerStyle, paddingBottom: totalHeight + POST_BUTTON }}
      testId={testId}
    />
  );
}
