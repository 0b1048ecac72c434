import { defineMessage, defineMessages } from 'react-intl';

export const searchesMessages = {
  deleteSearch: defineMessage<{ title: string }>({
    id: 'favorites.savedSearches.deleteSearch',
    defaultMessage: 'Delete {title}',
    description: 'Screen reader name of the button that deletes a search alert',
  }),
  ...defineMessages({
    headerTitle: {
      id: 'favorites.savedSearchesScreen.headerTitle',
      defaultMessage: 'Saved Search Alerts',
      description: 'Heading of the searches that notifications tell of',
    },
    delete: {
      id: 'favorites.savedSearches.delete',
      defaultMessage: 'Delete',
      description: 'Behind a search alert that is swiped aside',
    },
    deleteTitle: {
      id: 'favorites.useDeleteSavedSearch.title',
      defaultMessage: 'Delete search alert',
      description: 'Title of the question whether to delete a search alert',
    },
    deleteDescription: {
      id: 'favorites.useDeleteSavedSearch.description',
      defaultMessage: "Are you sure you want to delete this search alert? This can't be undone.",
      description: 'The question whether to delete a search alert',
    },
    deleteAction: {
      id: 'favorites.useDeleteSavedSearch.delete',
      defaultMessage: 'Delete',
      description: 'Confirms that a search alert is to be deleted',
    },
    deleting: {
      id: 'favorites.useDeleteSavedSearch.deleting',
      defaultMessage: 'Deleting',
      description: 'A search alert is being deleted',
    },
    deleted: {
      id: 'favorites.useDeleteSavedSearch.deleted',
      defaultMessage: 'Deleted',
      description: 'A search alert has been deleted',
    },
    emptyTitle: {
      id: 'favorites.SavedSearchEmptyList.title',
      defaultMessage: 'No saved searches',
      description: 'Title in place of search alerts',
    },
    emptyDescription: {
      id: 'favorites.SavedSearchEmptyList.description',
      defaultMessage: 'Use the bell icon in the search bar to save searches here.',
      description: 'Text in place of search alerts',
    },
  }),
};
