import { useState } from 'react';
import { orderSearchParams } from '@/data/searchParams';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { transformModularFiltersToFilters } from '@/domain/filters/transformModularFiltersToFilters';
import { useSharedList } from '@/frame/useSharedList';
import { MyLocalEventFeedDocument, type MyLocalEventFeedQuery } from '@/graphql/generated/events';
import type { SearchParam } from '@/graphql/generated/schema';

export type MyLocalEvent = NonNullable<
  NonNullable<MyLocalEventFeedQuery['myLocalEventFeed']>['events']
>[number];

const NO_PARAMS: SearchParam[] = [];

/** Events that the user has posted, page by page. */
export function useGetMyLocalEventData() {
  const [params, setParams] = useState(NO_PARAMS);
  const { data, error, refresh, isRefreshing, hasNextPage, loadMore } = useSharedList(
    MyLocalEventFeedDocument,
    {
      variables: { params },
      nextPage: ({ myLocalEventFeed }) =>
        myLocalEventFeed?.pageCursor
          ? { params: [...params, { key: 'page_cursor', value: myLocalEventFeed.pageCursor }] }
          : undefined,
    },
  );
  const { events, filters } = data?.myLocalEventFeed ?? {};
  const lists = filters?.flatMap((filter) => ('options' in filter ? filter : []));
  return {
    myEvents: events ?? [],
    eventFilters: transformModularFiltersToFilters(lists, { allowSearchableFilters: true }).map((filter) => [
      filter,
    ]),
    isFiltered: params.length > 0,
    onApply: (values: SearchParamUpdates) => setParams(orderSearchParams(values)),
    onReset: () => setParams(NO_PARAMS),
    loading: !data && !error,
    error,
    refreshing: isRefreshing,
    onRefresh: refresh,
    hasNextPage,
    fetchMoreEvents: loadMore,
  };
}

export type MyLocalEventData = ReturnType<typeof useGetMyLocalEventData>;
