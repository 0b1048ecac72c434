import type { ReactNode } from 'react';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { FavoritesRoute, type SavedListItem } from '@/navigation/routes/search';
import { useScreenParams } from '@/navigation/useScreenParams';
import { SavedListingsHeader } from '../dashboard/SavedListingsHeader';
import { SavedItemList } from './SavedItemList';
import { SavedItemScreenHeader } from './SavedItemScreenHeader';
import { useSavedItems } from './useSavedItems';

/** Items in one list of saved items. */
export function SavedItemsScreen() {
  const params = useScreenParams(FavoritesRoute.SavedItems, 'list');
  return params ? (
    <SavedItems list={params.list} header={<SavedItemScreenHeader list={params.list} />} />
  ) : null;
}

/** The same items for those who know only the list's id and name, such as the older dashboard. */
export function SavedListingsScreen() {
  const params = useScreenParams(LDNavigableRoute.SavedListings, 'savedList');
  if (!params) return null;
  const { savedListId, savedListName = '', isQuickSave = false } = params.savedList;
  const list = { id: savedListId, name: savedListName, isQuickSave, itemCount: 0, imageUrl: '' };
  return <SavedItems list={list} header={<SavedListingsHeader list={list} />} />;
}

function SavedItems({ list, header }: { list: SavedListItem; header: ReactNode }) {
  const items = useSavedItems(list);
  useScreenEvents(FavoritesRoute.SavedItems);
  return (
    <Screen name={FavoritesRoute.SavedItems}>
      {header}
      <ScreenContent>
        <SavedItemList {...items} listId={list.id} />
      </ScreenContent>
    </Screen>
  );
}
