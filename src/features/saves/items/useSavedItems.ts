import { NetworkStatus } from '@apollo/client';
import { useRef, useState } from 'react';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { type SavedListItemsQuery, useSavedListItemsQuery } from '@/graphql/generated/saved-lists';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { SavedListItem } from '@/navigation/routes/search';
import { getItemStatus, type ItemStatus } from './getItemStatus';

/** A saved item as the screens show it. */
export interface SavedItem {
  listingId: string;
  title: string;
  price: string;
  imageUrl: string;
  status: ItemStatus;
}

type Listings = NonNullable<SavedListItemsQuery['savedListItems']>['items'];

const toSavedItems = (listings: Listings | undefined): SavedItem[] =>
  (listings ?? []).map(({ listingId, title, price, photo, state }) => ({
    listingId,
    title: title ?? '',
    price: price ? formatMoney(price, MoneyTrimType.NoDoubleZeros) : '',
    imageUrl: photo ?? '',
    status: getItemStatus(state),
  }));

/** What is in a list, page by page. */
export function useSavedItems({ id: savedListId }: SavedListItem) {
  /** As the last page counted them. */
  const answeredTotal = useRef(0);
  const [isEndReached, setIsEndReached] = useState(false);
  const { data, previousData, error, networkStatus, refetch, fetchMore } = useSavedListItemsQuery({
    variables: { savedListId, page: 1 },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ savedListItems }) => {
      answeredTotal.current = savedListItems?.totalItemCount ?? 0;
    },
  });
  const list = (data ?? previousData)?.savedListItems;
  const total = list?.totalItemCount ?? 0;
  const hasMore = !isEndReached && total > (list?.items?.length ?? 0);

  const { run: handleLoadMore } = useSingleAction(async () => {
    const currentPage = list?.currentPage;
    if (!hasMore || !currentPage) return;
    // What has been taken out since has moved the next items up into the page that we have.
    const page = total < answeredTotal.current ? currentPage : currentPage + 1;
    // A failed page waits for the next scroll.
    const answer = await fetchMore({ variables: { savedListId, page } }).catch(() => undefined);
    if (!answer?.data?.savedListItems) return;
    const { items, totalItemCount } = answer.data.savedListItems;
    answeredTotal.current = totalItemCount ?? 0;
    if (!items?.length) setIsEndReached(true);
  });

  return {
    loading: !list && !error,
    refetching: networkStatus === NetworkStatus.refetch,
    data: toSavedItems(list?.items),
    error: list ? undefined : error,
    hasMore,
    handleRefetch: async () => {
      setIsEndReached(false);
      try {
        await refetch();
      } catch (failure) {
        // A list without items shows it itself.
        if (list) LDCommonNavs.presentError({ error: failure });
      }
    },
    handleLoadMore,
  };
}
