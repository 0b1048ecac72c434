import { defineMessage, defineMessages } from 'react-intl';

export const listsMessages = {
  count: defineMessage<{ count: number }>({
    id: 'favorites.savedListRow.count',
    defaultMessage: '{count, plural, =0 {# items} one {# item} other {# items}}',
    description: 'How many items are in a list of saved items',
  }),
  deleteNamed: defineMessage<{ name: string }>({
    id: 'favorites.savedListRow.deleteNamed',
    defaultMessage: 'Delete {name}',
    description: 'Screen reader name of the button that deletes a list of saved items',
  }),
  ...defineMessages({
    title: {
      id: 'navigation.FavoritesTabNavigator.title',
      defaultMessage: 'Saves',
      description: 'Heading of the saved items',
    },
    savedItems: {
      id: 'navigation.FavoritesTabNavigator.savedItems',
      defaultMessage: 'Saved items',
      description: 'Tab with the lists of saved items',
    },
    close: {
      id: 'navigation.TopTabBarHeader.closeButton',
      defaultMessage: 'Close',
      description: 'Screen reader name of the button that closes the saved items',
    },
    delete: {
      id: 'favorites.savedListRow.delete',
      defaultMessage: 'Delete',
      description: 'Behind a list of saved items that is swiped aside',
    },
    createList: {
      id: 'favorites.AddNewListRow.createList',
      defaultMessage: 'Create new list',
      description: 'Create List',
    },
    creating: {
      id: 'favorites.AddNewListRow.creating',
      defaultMessage: 'Creating new list',
      description: 'Creating new list status',
    },
    created: {
      id: 'favorites.AddNewListRow.created',
      defaultMessage: 'Created new list',
      description: 'Created new list status',
    },
    save: { id: 'favorites.AddNewListRow.save', defaultMessage: 'Save', description: 'Save' },
    deleteList: {
      id: 'favorites.AddNewListRow.delete',
      defaultMessage: 'Delete list',
      description: 'Delete list button',
    },
    listName: {
      id: 'favorites.SavedListFormModal.name',
      defaultMessage: 'List name',
      description: 'What a screen reader calls the field for the name of a list',
    },
    retry: {
      id: 'favorites.SavesScreenErrorState.retry',
      defaultMessage: 'Retry',
      description: 'Loads saved items again that could not be loaded',
    },
    deleteTitle: {
      id: 'favorites.useDeleteSavedList.title',
      defaultMessage: 'Delete list',
      description: 'Title of the question whether to delete a list',
    },
    deleteDescription: {
      id: 'favorites.useDeleteSavedList.description',
      defaultMessage: "Are you sure you want to delete this list? This can't be undone.",
      description: 'The question whether to delete a list',
    },
    deleteAction: {
      id: 'favorites.useDeleteSavedList.delete',
      defaultMessage: 'Delete',
      description: 'Confirms that a list is to be deleted',
    },
    deleting: {
      id: 'favorites.useDeleteSavedList.deleting',
      defaultMessage: 'Deleting',
      description: 'A list is being deleted',
    },
    deleted: {
      id: 'favorites.useDeleteSavedList.deleted',
      defaultMessage: 'Deleted',
      description: 'A list has been deleted',
    },
  }),
};
