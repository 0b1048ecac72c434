import { defineMessage, defineMessages } from 'react-intl';

export const itemsMessages = {
  deleteItem: defineMessage<{ title: string }>({
    id: 'favorites.SavedItemRow.deleteItem',
    defaultMessage: 'Delete {title}',
    description: 'Screen reader name of the button that takes an item out of a list',
  }),
  ...defineMessages({
    editTitle: {
      id: 'favorites.SavedItemScreenHeader.editTitle',
      defaultMessage: 'Edit List',
      description: 'Heading of the form in which a list gets another name or is deleted',
    },
    editing: {
      id: 'favorites.useEditSavedList.editing',
      defaultMessage: 'Editing list',
      description: 'A list is getting another name',
    },
    edited: {
      id: 'favorites.useEditSavedList.edited',
      defaultMessage: 'Edited list',
      description: 'A list has got another name',
    },
    deleteBtn: {
      id: 'favorites.SavedItemRow.deleteBtn',
      defaultMessage: 'Delete',
      description: 'Behind a saved item that is swiped aside',
    },
    deleteTitle: {
      id: 'favorites.useDeleteSavedListItem.title',
      defaultMessage: 'Delete saved item',
      description: 'Title of the question whether to take an item out of a list',
    },
    deleteDescription: {
      id: 'favorites.useDeleteSavedListItem.description',
      defaultMessage: "Are you sure you want to delete this saved item? This can't be undone.",
      description: 'The question whether to take an item out of a list',
    },
    deleteAction: {
      id: 'favorites.useDeleteSavedListItem.delete',
      defaultMessage: 'Delete',
      description: 'Confirms that an item is to be taken out of a list',
    },
    deleting: {
      id: 'favorites.useDeleteSavedListItem.deleting',
      defaultMessage: 'Deleting',
      description: 'An item is being taken out of a list',
    },
    deleted: {
      id: 'favorites.useDeleteSavedListItem.deleted',
      defaultMessage: 'Deleted',
      description: 'An item has been taken out of a list',
    },
    sold: {
      id: 'favorites.SavedItemRow.sold',
      defaultMessage: 'Sold',
      description: 'Lies on the photo of a saved item',
    },
    archived: {
      id: 'favorites.SavedItemRow.archived',
      defaultMessage: 'Archived',
      description: 'Lies on the photo of a saved item that is no longer for sale',
    },
    emptyTitle: {
      id: 'favorites.SavedItemListEmptyState.title',
      defaultMessage: 'No saved items',
      description: 'Title in place of the items of an empty list',
    },
    emptyDescription: {
      id: 'favorites.SavedItemListEmptyState.description',
      defaultMessage:
        "When you save an item to this list, you'll see it here. Go find items to save to this list.",
      description: 'Text in place of the items of an empty list',
    },
    findItem: {
      id: 'favorites.SavedItemListEmptyState.findItem',
      defaultMessage: 'Find an item',
      description: 'Leads from an empty list to a search',
    },
  }),
};
