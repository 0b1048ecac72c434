import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { FavoritesRoute } from '@/navigation/routes/search';
import { SavedListList } from './SavedListList';
import { useSavedLists } from './useSavedLists';

/** All lists of saved items. */
export function SavedListsScreen() {
  const lists = useSavedLists();
  useScreenEvents(FavoritesRoute.SavedLists);
  return (
    <Screen name={FavoritesRoute.SavedLists} edges={['left', 'right', 'bottom']}>
      <ScreenContent>
        <SavedListList {...lists} />
      </ScreenContent>
    </Screen>
  );
}
