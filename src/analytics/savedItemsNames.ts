/*
 * Fixes the screen, control and list type names for saved items, each sent as its key reads.
 */
import { ownNames } from './ownNames';

export const SavedItemsScreenNames = ownNames('SavedItemsDashboard', 'SavedItemsList', 'SavedToList');

/**
 * Names with "In" tell in which dialogue a shared button was pressed, so the Cancel of renaming
 * and that of deleting stay distinct. The dialogues also have names of their own.
 */
export const SavedItemsScreenElement = ownNames(
  'Back',
  'Cancel',
  'CancelInDeleteItemDialogue',
  'CancelInMoreDialogue',
  'CancelInRenameDialogue',
  'CancelInRenameListDialogue',
  'CancelInDeleteListDialogue',
  'Close',
  'CloseInCreateListDialogue',
  'CreateList',
  'CreateListDialogue',
  'Delete',
  'DeleteInDeleteItemDialogue',
  'DeleteInDeleteListDialogue',
  'DeleteInMoreDialogue',
  'DeleteItemDialogue',
  'DeleteListDialogue',
  'FindAnItem',
  'ItemDetail',
  'More',
  'MoreDialogue',
  'QuickSave',
  'Rename',
  'RenameListDialogue',
  'Save',
);

export const SavedItemsListTypes = ownNames('QuickSave', 'Custom');
