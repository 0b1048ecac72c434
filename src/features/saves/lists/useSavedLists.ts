import { useSharedList } from '@/frame/useSharedList';
import { type FetchSavedListsQuery, SAVED_LISTS } from '@/graphql/generated/saved-lists';
import type { SavedListItem } from '@/navigation/routes/search';

/** The list that everybody has comes first; the others stand as the server orders them. */
export function toSavedLists(lists: FetchSavedListsQuery['savedLists'] | undefined): SavedListItem[] {
  const rows = (lists ?? []).map(({ id, name, itemCount, photo, isQuickSave }) => ({
    id,
    name: name ?? '',
    itemCount: itemCount ?? 0,
    imageUrl: photo ?? '',
    isQuickSave: isQuickSave ?? false,
  }));
  return [...rows.filter((row) => row.isQuickSave), ...rows.filter((row) => !row.isQuickSave)];
}

/** All lists of saved items, asked for each time that they come into view. */
export function useSavedLists() {
  const { data, error, refetch, refresh, isRefreshing } = useSharedList(SAVED_LISTS, { variables: {} });
  return {
    loading: !data && !error,
    data: toSavedLists(data?.savedLists),
    error,
    /** Loads the lists after the user has changed one. */
    refetch,
    handleRefetch: refresh,
    isRefreshing,
  };
}
