import { LD_ITEM_SAVED_EVENT } from './eventNames';
import { SavedItemsListTypes, SavedItemsScreenElement } from './savedItemsNames';

export const FavoritesEventName = {
  SavedItemsUIEvent: 'saved_items_list_ui_event',
  SavedEvent: LD_ITEM_SAVED_EVENT,
} as const;

/** The sheet that saves an item calls elements and lists by the same names. */
export const FavoriteScreenElement = SavedItemsScreenElement;
export const FavoriteListTypes = SavedItemsListTypes;
