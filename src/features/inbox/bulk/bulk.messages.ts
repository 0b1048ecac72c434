import { defineMessage, defineMessages } from 'react-intl';

export const bulkMessages = defineMessages({
  edit: {
    id: 'inbox.bulkActionBar.editAction',
    defaultMessage: 'Edit',
    description: 'Button that lets the person choose several rows of the inbox',
  },
  selectAll: {
    id: 'inbox.bulkActionBar.selectAll',
    defaultMessage: 'Select all',
    description: 'Name of the box that ticks all rows of the inbox',
  },
  delete: {
    id: 'inbox.bulkActionBar.deleteAction',
    defaultMessage: 'Delete',
    description: 'Button that deletes the chosen conversations',
  },
  done: {
    id: 'inbox.bulkActionBar.doneAction',
    defaultMessage: 'Done',
    description: 'Button that ends the choice of rows while none is chosen',
  },
  cancel: {
    id: 'inbox.bulkActionBar.cancelAction',
    defaultMessage: 'Cancel',
    description: 'Button that ends the choice of rows and forgets what was chosen',
  },
  deleting: {
    id: 'inbox.bulkActionBar.archiveActionLoading',
    defaultMessage: 'Deleting',
    description: 'Shown while conversations are being deleted',
  },
  deleted: {
    id: 'inbox.bulkActionBar.archiveActionSuccess',
    defaultMessage: 'Deleted',
    description: 'Shown when conversations have been deleted',
  },
  deleteTitle: {
    id: 'inbox.bulkActionBar.archiveDialogTitle',
    defaultMessage: 'Delete messages?',
    description: 'Question before many conversations are deleted',
  },
  deleteAffirm: {
    id: 'inbox.bulkActionBar.archiveDialogAffirm',
    defaultMessage: 'Delete',
    description: 'Answer that deletes them',
  },
  reject: {
    id: 'inbox.bulkActionBar.archiveDialogReject',
    defaultMessage: 'Cancel',
    description: 'Answer that leaves everything as it is',
  },
  markRead: {
    id: 'inbox.bulkActionBar.markReadAction',
    defaultMessage: 'Mark read',
    description: 'Button that marks the chosen conversations as read',
  },
  markUnread: {
    id: 'inbox.bulkActionBar.markUnreadAction',
    defaultMessage: 'Mark unread',
    description: 'Button that marks the chosen conversations as new',
  },
  updating: {
    id: 'inbox.bulkActionBar.readUpdateLoading',
    defaultMessage: 'Updating',
    description: 'Shown while conversations are being marked',
  },
  updateTitle: {
    id: 'inbox.bulkActionBar.updateReadDialogTitle',
    defaultMessage: 'Update messages',
    description: 'Question before many conversations are marked as read or new',
  },
  markReadAffirm: {
    id: 'inbox.bulkActionBar.markReadReadDialogAffirm',
    defaultMessage: 'Mark read',
    description: 'Answer that marks them as read',
  },
  markUnreadAffirm: {
    id: 'inbox.bulkActionBar.markUnreadDialogAffirm',
    defaultMessage: 'Mark unread',
    description: 'Answer that marks them as new',
  },
});

export const sortMessage = defineMessage<{ selectedSortOptionLabel: string }>({
  id: 'inbox.bulkActionBar.sortAction',
  defaultMessage: 'Sort: {selectedSortOptionLabel}',
  description: 'Button that changes the order of the inbox; the label names the present one',
});

export const deleteBodyMessage = defineMessage<{ length: number }>({
  id: 'inbox.bulkActionBar.archiveDialogBody',
  defaultMessage:
    'Are you sure you want to delete {length} messages? If so, tap "Delete". This action can\'t be undone.',
  description: 'Explains the question before many conversations are deleted',
});

export const updateBodyMessage = defineMessage<{ length: number }>({
  id: 'inbox.bulkActionBar.updateReadDialogBody',
  defaultMessage: 'Are you sure you want to update {length} messages?',
  description: 'Explains the question before many conversations are marked as read or new',
});
