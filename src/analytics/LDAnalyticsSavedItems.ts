import { logBrazeEvent } from './braze';
import { LD_ITEM_SAVED_EVENT, LD_SELL_SAVED_ITEMS_UI_EVENT } from './eventNames';
import { logEvent } from './logEvent';
import type { ValueOf } from './ownNames';
import { SavedItemsListTypes, SavedItemsScreenElement, SavedItemsScreenNames } from './savedItemsNames';
import { type AnalyticsActionType, AnalyticsElementType } from './uiEvent';

/** The id of the list that a tap on the heart fills begins like this. */
const isQuickSave = (id: string) => id.startsWith(SavedItemsScreenElement.QuickSave.toLowerCase());

/** Reports know this list by one name, whoever's it is. */
const normalise = (elementName: string) =>
  isQuickSave(elementName) ? SavedItemsScreenElement.QuickSave : elementName;

const asPassed = (elementName: string) => elementName;

const logger =
  (
    screenName: ValueOf<typeof SavedItemsScreenNames>,
    elementType: AnalyticsElementType,
    nameElement = normalise,
  ) =>
  (actionType: AnalyticsActionType, elementName: string): void =>
    logEvent(LD_SELL_SAVED_ITEMS_UI_EVENT, {
      screen_name: screenName,
      element_name: nameElement(elementName),
      element_type: elementType,
      action_type: actionType,
      origin_screen_name: '',
    });

const { SavedItemsDashboard, SavedItemsList, SavedToList } = SavedItemsScreenNames;
const { Button, Dialogue, ListItem } = AnalyticsElementType;

/** What people do with the lists of their saved items. */
export const LDAnalyticsSavedItems = {
  logSavedItemDashboardButtonEvent: logger(SavedItemsDashboard, Button),
  logSavedItemDashboardDialogEvent: logger(SavedItemsDashboard, Dialogue),
  logSavedItemDashboardListItemEvent: logger(SavedItemsDashboard, ListItem),
  logSavedItemsListButtonEvent: logger(SavedItemsList, Button, asPassed),
  logSavedItemsListDialogEvent: logger(SavedItemsList, Dialogue, asPassed),
  logSavedToListButtonEvent: logger(SavedToList, Button),
  logSavedToListDialogEvent: logger(SavedToList, Dialogue),
  logSuccessfulItemSavedEvent: (listingId: string, listId: string): void => {
    const type = isQuickSave(listId) ? SavedItemsListTypes.QuickSave : SavedItemsListTypes.Custom;
    const params = { listing_id: listingId, list_id: listId, type };
    logEvent(LD_ITEM_SAVED_EVENT, params);
    logBrazeEvent(LD_ITEM_SAVED_EVENT, params);
  },
};
