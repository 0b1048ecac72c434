import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { usePresentError } from '@/frame/usePresentError';
import { useSharedList } from '@/frame/useSharedList';
import {
  SAVED_LISTS_WITH_LISTING_ID_STATUS,
  useAddListingToSavedListMutation,
  useDeleteListingFromSavedListMutation,
} from '@/graphql/generated/saved-lists';
import { writeListMembership } from '../lists/writeListMembership';
import { writeSavedState } from '../lists/writeSavedState';

/**
 * Which lists hold a listing. A choice shows at once, here and wherever the listing is; however often somebody changes
 * their mind meanwhile, one request at a time goes out for a list, and the last choice counts.
 */
export function useListMembership(listingId: string) {
  const { cache } = useApolloClient();
  const presentError = usePresentError();
  const query = { query: SAVED_LISTS_WITH_LISTING_ID_STATUS, variables: { listingId } };
  const { data, error, refetch, refresh, isRefreshing } = useSharedList(query.query, {
    variables: query.variables,
  });
  const [addToList] = useAddListingToSavedListMutation();
  const [removeFromList] = useDeleteListingFromSavedListMutation();

  /** Choices that the server hasn't agreed to yet, by list. */
  const wishes = useRef(new Map<string, boolean>());
  const [shownWishes, setShownWishes] = useState<ReadonlyMap<string, boolean>>(wishes.current);
  const requests = useRef(new Map<string, Promise<void>>());
  const wasSaved = useRef<boolean>(undefined);

  const readLists = () => cache.readQuery(query)?.savedListsWithListingIdStatus ?? [];
  const isHeld = (listId: string) =>
    readLists().some(({ savedList, itemSaved }) => savedList?.id === listId && itemSaved);

  function show() {
    setShownWishes(new Map(wishes.current));
    const isSaved = readLists().some(
      ({ savedList, itemSaved }) => wishes.current.get(savedList?.id ?? '') ?? itemSaved,
    );
    writeSavedState(cache, listingId, isSaved);
  }

  async function send(savedListId: string, isSaved: boolean) {
    const variables = { savedListId, listingId };
    if (isSaved) {
      await addToList({ variables });
      LDAnalyticsSavedItems.logSuccessfulItemSavedEvent(listingId, savedListId);
    } else {
      await removeFromList({ variables });
    }
    writeListMembership(cache, { ...variables, isSaved });
  }

  async function fulfil(listId: string) {
    try {
      let wish = wishes.current.get(listId);
      while (wish !== undefined && wish !== isHeld(listId)) {
        await send(listId, wish);
        wish = wishes.current.get(listId);
      }
    } catch (failure) {
      presentError({ error: failure });
    }
    wishes.current.delete(listId);
    requests.current.delete(listId);
    show();
  }

  return {
    lists: data?.savedListsWithListingIdStatus?.flatMap(({ savedList, itemSaved }) =>
      savedList ? [{ savedList, itemSaved: shownWishes.get(savedList.id) ?? Boolean(itemSaved) }] : [],
    ),
    error,
    refetch,
    refresh,
    isRefreshing,

    choose(listId: string, isSaved: boolean) {
      wasSaved.current ??= readLists().some(({ itemSaved }) => itemSaved);
      wishes.current.set(listId, isSaved);
      show();
      if (!requests.current.has(listId)) requests.current.set(listId, fulfil(listId));
    },

    /** Answers what has come of the choices, once the server has answered to all of them. */
    async finish() {
      await Promise.all(requests.current.values());
      const count = readLists().filter(({ itemSaved }) => itemSaved).length;
      const isSaved = count > 0;
      return { count, isSaved, hasChanged: wasSaved.current !== undefined && wasSaved.current !== isSaved };
    },
  };
}
