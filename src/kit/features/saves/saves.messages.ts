import { defineMessage, defineMessages } from 'react-intl';

export const savesMessages = defineMessages({
  sold: {
    id: 'account.SavedItemsList.itemSold',
    defaultMessage: 'SOLD',
    description: 'Lies over the photo of a saved item',
  },
  createList: {
    id: 'account.SaveToList.createList',
    defaultMessage: 'Create list',
    description: 'Begins another list of saved items',
  },
  delete: {
    id: 'account.SaveToList.delete',
    defaultMessage: 'Delete',
    description: 'Takes a saved item or a list away',
  },
  saveToList: {
    id: 'account.SaveToListDialog.title',
    defaultMessage: 'Save to List',
    description: 'Title of the dialog in which lists are chosen for an item',
  },
});

type Named = { label: string };

export const selectMessage = defineMessage<Named>({
  id: 'account.SaveToList.select',
  defaultMessage: 'select {label}',
  description: 'Names the row of a saved item or a list for screen readers',
});

export const deleteMessage = defineMessage<Named>({
  id: 'account.SaveToList.deleteLabel',
  defaultMessage: 'Delete {label}',
  description: 'Names "Delete" for screen readers',
});

export const itemCountMessage = defineMessage<{ count: number }>({
  id: 'account.SaveToList.items',
  defaultMessage: '{count, plural, one {# item} other {# items}}',
  description: 'How many items a list holds',
});

export const saveToMessage = defineMessage<Named>({
  id: 'account.saveToListDialog.saveToList',
  defaultMessage: 'Save to {label} list',
  description: 'Names a list in which the item is not',
});

export const savedToMessage = defineMessage<Named>({
  id: 'account.SaveToListDialog.selected',
  defaultMessage: 'Item is currently saved to {label} list',
  description: 'Names a list in which the item is',
});
