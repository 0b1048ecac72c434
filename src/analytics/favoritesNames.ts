import { SavedItemsScreenElement } from './savedItemsNames';

export const FavoritesEventName = {
  SavedItemsUIEvent: 'saved_items_list_ui_event',
  SavedEvent: 'item_saved',
} as const;

/** The screens that the saves had before call their elements by the same names. */
export const FavoriteScreenElement = SavedItemsScreenElement;
