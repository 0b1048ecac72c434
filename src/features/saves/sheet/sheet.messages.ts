import { defineMessages } from 'react-intl';

export const sheetMessages = defineMessages({
  title: {
    id: 'saved-items.save-to-list.title',
    defaultMessage: 'Save to',
    description: 'Heading above the lists into which an item can be put',
  },
  createList: {
    id: 'saved-items.create-list-button-text',
    defaultMessage: 'Create new list',
    description: 'Opens the form for a new list of saved items',
  },
  createTitle: {
    id: 'saved-items.title-create-saved-list-model',
    defaultMessage: 'Create new list',
    description: 'Heading of the form for a new list of saved items',
  },
  listName: {
    id: 'savedItems.createList.listName',
    defaultMessage: 'List name',
    description: 'Label of the field for the name of a list of saved items',
  },
  save: {
    id: 'savedItems.createList.save',
    defaultMessage: 'Save',
    description: 'Saves the name of a list of saved items',
  },
  retry: {
    id: 'saved-items.save-to-list.retry',
    defaultMessage: 'Retry',
    description: 'Loads the lists of saved items again',
  },
});
