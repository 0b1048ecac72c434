import { defineMessages } from 'react-intl';

export const similarItemsAlertMessages = defineMessages({
  set: {
    id: 'search.similarItemsAlertToast.set',
    defaultMessage: 'Alert set',
    description: 'Toast: notifications will tell of items like this one',
  },
  removed: {
    id: 'search.similarItemsAlertToast.removed',
    defaultMessage: 'Alert removed',
    description: 'Toast: notifications no longer tell of items like this one',
  },
  conflictError: {
    id: 'search.similarItemsAlertToast.conflictError',
    defaultMessage: 'This alert is already set',
    description: 'Toast over an item whose alert was set before, say on another phone',
  },
  limitError: {
    id: 'search.similarItemsAlertToast.limitError',
    defaultMessage: 'Alert limit reached',
    description: 'Toast for people who have as many alerts as they may have',
  },
  buttonRemove: {
    id: 'search.similarItemsAlertToast.buttonRemove',
    defaultMessage: 'Remove',
    description: 'Removes the alert that was set before',
  },
  buttonUndo: {
    id: 'search.similarItemsAlertToast.buttonUndo',
    defaultMessage: 'Undo',
    description: 'Takes back that an alert was set or removed',
  },
});
