import { FavoritesRoute, type SavedListItem } from '@/navigation/routes/search';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Leads from one screen of the saves to the next. */
export function useFavoritesNavigation() {
  const navigation = useStackNavigation();
  const navigateToSavedLists = () =>
    navigation.navigate(FavoritesRoute.Favorites, { screen: FavoritesRoute.SavedLists });
  return {
    navigateToSavedList: (list: SavedListItem) => navigation.navigate(FavoritesRoute.SavedItems, { list }),
    navigateToSavedLists,
    navigateToSavedSearches: () => navigation.navigate(FavoritesRoute.SavedSearches),
    navigateToSaves: navigateToSavedLists,
  };
}
