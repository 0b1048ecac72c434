import { defineMessage, defineMessages } from 'react-intl';

export const searchAlertMessages = {
  tileDisabled: defineMessage<{ query: string }>({
    id: 'search.searchAlertFeedTile.titleDisabled',
    defaultMessage: 'Get notified when sellers post new items matching "{query}"',
    description: 'Stands after the results of a search, above the button "Set search alert"',
  }),
  tileEnabled: defineMessage<{ query: string }>({
    id: 'search.searchAlertFeedTile.titleEnabled',
    defaultMessage: 'You\'ll get notified when sellers post new items matching "{query}"',
    description: 'Stands after the results of a search that has an alert',
  }),
  ...defineMessages({
    tileButtonDisabled: {
      id: 'search.searchAlertFeedTile.buttonDisabled',
      defaultMessage: 'Set search alert',
      description: 'Asks for notifications about a search',
    },
    tileButtonEnabled: {
      id: 'search.searchAlertFeedTile.buttonEnabled',
      defaultMessage: 'Search alert set!',
      description: 'A press ends the notifications about a search',
    },
    emptyTitleDisabled: {
      id: 'search.searchAlertEmptyState.titleDisabled',
      defaultMessage: 'No search results',
      description: 'Title where a search has found nothing',
    },
    emptyTitleEnabled: {
      id: 'search.searchAlertEmptyState.titleEnabled',
      defaultMessage: 'Search alert set',
      description: 'Title where a search with an alert has found nothing',
    },
    emptyDescriptionDisabled: {
      id: 'search.searchAlertEmptyState.descriptionDisabled',
      defaultMessage: 'Set a search alert to be notified when new items are posted.',
      description: 'Text where a search has found nothing',
    },
    emptyDescriptionEnabled: {
      id: 'search.searchAlertEmptyState.descriptionEnabled',
      defaultMessage: 'You will get alerts when new items are posted that match this search',
      description: 'Text where a search with an alert has found nothing',
    },
    emptyButtonDisabled: {
      id: 'search.searchAlertEmptyState.buttonDisabled',
      defaultMessage: 'Set search alert',
      description: 'Asks for notifications about a search that has found nothing',
    },
    emptyButtonEnabled: {
      id: 'search.searchAlertEmptyState.buttonEnabled',
      defaultMessage: 'Stop search alert',
      description: 'Ends the notifications about a search that has found nothing',
    },
    set: {
      id: 'search.searchAlertToast.set',
      defaultMessage: 'Search alert set',
      description: 'Toast: notifications will tell of this search',
    },
    removed: {
      id: 'search.searchAlertToast.removed',
      defaultMessage: 'Search alert removed',
      description: 'Toast: notifications no longer tell of this search',
    },
    conflictError: {
      id: 'search.searchAlertToast.conflictError',
      defaultMessage: 'This alert is already set',
      description: 'Toast over a search whose alert was set before, say on another phone',
    },
    limitError: {
      id: 'search.searchAlertToast.limitError',
      defaultMessage: 'Alert limit reached',
      description: 'Toast for people who have as many alerts as they may have',
    },
    manage: {
      id: 'search.searchAlertToast.buttonManage',
      defaultMessage: 'Manage',
      description: 'Leads to all search alerts',
    },
    remove: {
      id: 'search.searchAlertToast.buttonRemove',
      defaultMessage: 'Remove',
      description: 'Removes the alert that was set before',
    },
    undo: {
      id: 'search.searchAlertToast.buttonUndo',
      defaultMessage: 'Undo',
      description: 'Sets an alert again that has just been removed',
    },
  }),
};
