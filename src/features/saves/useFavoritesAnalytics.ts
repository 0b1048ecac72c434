import { FavoriteScreenElement as Element, FavoritesEventName } from '@/analytics/favoritesNames';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { FavoritesRoute } from '@/navigation/routes/search';

const { SavedLists, SavedItems } = FavoritesRoute;
const { Button, Dialogue, ListItem } = AnalyticsElementType;

const logger =
  (actionType: AnalyticsActionType) =>
  (screenName: string, elementName: string, elementType: AnalyticsElementType = Button) =>
  (): void =>
    logEvent(FavoritesEventName.SavedItemsUIEvent, {
      screen_name: screenName,
      element_name: elementName,
      element_type: elementType,
      action_type: actionType,
    });

const click = logger(AnalyticsActionType.Click);
const show = logger(AnalyticsActionType.Show);

const loggers = {
  logCreateListButtonClickEvent: click(SavedLists, Element.CreateList),
  logCreateListButtonShowEvent: show(SavedLists, Element.CreateList),
  logBackButtonClickEvent: click(SavedItems, Element.Back),
  logBackButtonShowEvent: show(SavedItems, Element.Back),
  logCloseButtonClickEvent: click(SavedLists, Element.Close),
  logCloseButtonShowEvent: show(SavedLists, Element.Close),
  logFindAnItemButtonClickEvent: click(SavedItems, Element.FindAnItem),
  logFindAnItemButtonShowEvent: show(SavedItems, Element.FindAnItem),
  logRenameButtonClickEvent: click(SavedItems, Element.Rename),
  logRenameButtonShowEvent: show(SavedItems, Element.Rename),
  logSaveButtonClickEvent: click(SavedLists, Element.Save),
  logSaveButtonShowEvent: show(SavedLists, Element.Save),
  logItemDetailButtonClickEvent: click(SavedItems, Element.ItemDetail, ListItem),
  logItemDetailButtonShowEvent: show(SavedItems, Element.ItemDetail, ListItem),
  logDeleteListDialogButtonClickEvent: click(SavedItems, Element.DeleteListDialogue),
  logDeleteListDialogButtonShowEvent: show(SavedItems, Element.DeleteListDialogue),
  logDeleteInDeleteItemDialogButtonClickEvent: click(SavedItems, Element.DeleteInDeleteItemDialogue),
  logCancelInRenameDialogueButtonClickEvent: click(SavedItems, Element.CancelInRenameDialogue),
  logCloseInCreateListDialogueButtonClickEvent: click(SavedLists, Element.CloseInCreateListDialogue),
  logCreateListDialogueShowEvent: show(SavedLists, Element.CreateListDialogue, Dialogue),
  logRenameListDialogueShowEvent: show(SavedItems, Element.RenameListDialogue, Dialogue),
  logListItemClickEvent: click(SavedLists, ListItem, ListItem),
  logListItemShowEvent: show(SavedLists, ListItem, ListItem),
  logDeleteButtonClickEvent: click(SavedItems, Element.Delete),
  logDeleteItemDialogueShowEvent: show(SavedItems, Element.DeleteItemDialogue, Dialogue),
  logDeleteInDeleteItemDialogueShowEvent: show(SavedItems, Element.DeleteInDeleteItemDialogue),
  logDeleteInDeleteItemDialogueClickEvent: click(SavedItems, Element.DeleteInDeleteItemDialogue),
  logCancelInDeleteItemDialogueShowEvent: show(SavedItems, Element.CancelInDeleteItemDialogue),
  logCancelInDeleteItemDialogueButtonClickEvent: click(SavedItems, Element.CancelInDeleteItemDialogue),
  logDeleteListDialogueShowEvent: show(SavedLists, Element.DeleteListDialogue, Dialogue),
  logDeleteInDeleteListDialogueButtonShowEvent: show(SavedLists, Element.DeleteInDeleteListDialogue),
  logDeleteInDeleteListDialogueClickEvent: click(SavedLists, Element.DeleteInDeleteListDialogue),
  logCancelInDeleteListDialogueButtonShowEvent: show(SavedLists, Element.CancelInDeleteListDialogue),
  logCancelInDeleteListDialogueButtonClickEvent: click(SavedLists, Element.CancelInDeleteListDialogue),
};

/** Analytics of what people do in their saves. */
export const useFavoritesAnalytics = () => loggers;
