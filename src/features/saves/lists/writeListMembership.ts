import type { ApolloCache } from '@apollo/client';
import { SAVED_LIST_ITEMS, SAVED_LISTS_WITH_LISTING_ID_STATUS } from '@/graphql/generated/saved-lists';

interface Membership {
  savedListId: string;
  listingId: string;
  isSaved: boolean;
}

/** The server has put a listing into a list, or taken it out: all that shows the list follows. */
export function writeListMembership(cache: ApolloCache, { savedListId, listingId, isSaved }: Membership) {
  cache.updateQuery(
    { query: SAVED_LISTS_WITH_LISTING_ID_STATUS, variables: { listingId } },
    (data) =>
      data && {
        ...data,
        savedListsWithListingIdStatus:
          data.savedListsWithListingIdStatus?.map((entry) =>
            entry.savedList?.id === savedListId ? { ...entry, itemSaved: isSaved } : entry,
          ) ?? null,
      },
  );
  cache.modify<{ itemCount: number | null }>({
    id: cache.identify({ __typename: 'SavedList', id: savedListId }),
    fields: { itemCount: (count) => Math.max(0, (count ?? 0) + (isSaved ? 1 : -1)) },
  });
  if (isSaved) {
    // It stands first there, with whatever the next answer says about it.
    cache.evict({ id: 'ROOT_QUERY', fieldName: 'savedListItems', args: { savedListId } });
  } else {
    removeItem(cache, savedListId, listingId);
  }
}

const removeItem = (cache: ApolloCache, savedListId: string, listingId: string) =>
  cache.updateQuery(
    { query: SAVED_LIST_ITEMS, variables: { savedListId, page: 1 }, overwrite: true },
    (data) => {
      const list = data?.savedListItems;
      if (!list?.items?.some((item) => item.listingId === listingId)) return undefined;
      return {
        savedListItems: {
          ...list,
          items: list.items.filter((item) => item.listingId !== listingId),
          totalItemCount: Math.max(0, (list.totalItemCount ?? 0) - 1),
        },
      };
    },
  );
