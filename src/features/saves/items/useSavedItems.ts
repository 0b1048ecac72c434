import { NetworkStatus } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { translate } from '@/config/texts/translate';
import { callForPriceMessage } from '@/domain/listing/callForPrice.messages';
import { type SavedListItemsQuery, useSavedListItemsQuery } from '@/graphql/generated/saved-lists';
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

function describePrice({ price, owner }: NonNullable<Listings>[number]): string {
  if (owner?.profile?.isSubPrimeDealer) return translate(callForPriceMessage);
  return price ? formatMoney(price, MoneyTrimType.NoDoubleZeros) : '';
}

const toSavedItems = (listings: Listings | undefined): SavedItem[] =>
  (listings ?? []).map((listing) => ({
    listingId: listing.listingId,
    title: listing.title ?? '',
    price: describePrice(listing),
    imageUrl: listing.photo ?? '',
    status: getItemStatus(listing.state),
  }));

/** Items in a list, page by page. */
export function useSavedItems({ id: savedListId }: SavedListItem) {
  /** Number of items, as the last page counted them. */
  const answeredTotal = useRef(0);
  const navigation = useNavigation();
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

  const handleLoadMore = async () => {
    const currentPage = list?.currentPage;
    if (!hasMore || !currentPage) return;
    // Items taken out since have moved the next ones up into the page that we have: it is loaded again.
    const page = total < answeredTotal.current ? currentPage : currentPage + 1;
    const answer = await fetchMore({ variables: { savedListId, page } });
    if (!answer.data?.savedListItems) return;
    const { items, totalItemCount } = answer.data.savedListItems;
    answeredTotal.current = totalItemCount ?? 0;
    if (!items?.length) setIsEndReached(true);
  };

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
        if (list && navigation.isFocused()) LDCommonNavs.presentError({ error: failure });
      }
    },
    handleLoadMore,
  };
}
