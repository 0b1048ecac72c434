import { defineMessage, defineMessages } from 'react-intl';

export const myEventsMessages = defineMessages({
  active: {
    id: 'myEvents.status.active',
    defaultMessage: 'Active',
    description: 'State of an event of somebody’s own that lies ahead',
  },
  ended: {
    id: 'myEvents.status.ended',
    defaultMessage: 'Ended',
    description: 'State of an event of somebody’s own that is over',
  },
  edit: {
    id: 'myEvents.actionStack.edit',
    defaultMessage: 'Edit',
    description: 'Button that changes an event of somebody’s own',
  },
  moreActions: {
    id: 'myEvents.actionStack.moreActions',
    defaultMessage: 'More actions',
    description: 'Name of the button that lists what else can be done with an event',
  },
  share: {
    id: 'myEvents.actionStack.share',
    defaultMessage: 'Share this event',
    description: 'Choice that sends an event of somebody’s own to others',
  },
  delete: {
    id: 'myEvents.actionStack.delete',
    defaultMessage: 'Delete this event',
    description: 'Choice that deletes an event of somebody’s own',
  },
  cancel: {
    id: 'myEvents.actionStack.cancel',
    defaultMessage: 'Cancel',
    description: 'Closes the list of what can be done with an event',
  },
  deleted: {
    id: 'myEvents.actionStack.deleted',
    defaultMessage: 'Event deleted',
    description: 'Shown for a moment after an event was deleted',
  },
  deleteTitle: {
    id: 'localEventManagement.deleteTitle',
    defaultMessage: 'Delete this event?',
    description: 'Asks before an event is deleted',
  },
  deleteDescription: {
    id: 'localEventManagement.deleteDescription',
    defaultMessage: 'This event will be permanently deleted. You cannot undo this action.',
    description: 'Below "Delete this event?"',
  },
  confirmDelete: {
    id: 'localEventManagement.confirmDelete',
    defaultMessage: 'Delete',
    description: 'Button that deletes an event',
  },
  deleteDialogCancel: {
    id: 'localEventManagement.deleteDialogCancel',
    defaultMessage: 'Cancel',
    description: 'Button that keeps an event',
  },
  shareText: {
    id: 'localEvents.shareText',
    defaultMessage: 'Check out this local event on Lindora.',
    description: 'Stands before the link to an event that somebody shares',
  },
  retry: {
    id: 'myEvents.list.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads somebody’s own events again',
  },
  emptyTitle: {
    id: 'myEvents.list.emptyTitle',
    defaultMessage: 'No events yet',
    description: 'In place of the events of somebody who has posted none',
  },
  emptyDescription: {
    id: 'myEvents.list.emptyDescription',
    defaultMessage: 'Once you post an event, you can change, share and delete it here.',
    description: 'Below "No events yet"',
  },
  nothingFound: {
    id: 'myEvents.list.nothingFound',
    defaultMessage: 'No events match your filters',
    description: 'In place of somebody’s own events when the filters leave none',
  },
  resetFilters: {
    id: 'myEvents.list.resetFilters',
    defaultMessage: 'Show all my events',
    description: 'Button that takes the filters back where they have left no events',
  },
});

export const postedMessage = defineMessage<{ date: string }>({
  id: 'myEvents.status.posted',
  defaultMessage: 'Posted {date}',
  description: 'Says when somebody has posted an event',
});
