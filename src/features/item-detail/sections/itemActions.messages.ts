import { defineMessages } from 'react-intl';

export const itemActionsMessages = defineMessages({
  save: {
    id: 'item-detail.ItemDetailItemActions.save',
    defaultMessage: 'Save',
    description: 'Puts the item into lists of saved items',
  },
  saved: {
    id: 'item-detail.ItemDetailItemActions.saved',
    defaultMessage: 'Saved',
    description: 'The item is in a list of saved items; a press opens the lists',
  },
  report: {
    id: 'item-detail.ItemDetailItemActions.report',
    defaultMessage: 'Report',
    description: 'Tells the marketplace that something is wrong with the item',
  },
  share: {
    id: 'item-detail.ItemDetailItemActions.share',
    defaultMessage: 'Share',
    description: 'Sends the item to somebody',
  },
  alertInactive: {
    id: 'search.itemDetailSimilarItemsAlert.titleInactive',
    defaultMessage: 'Get notified about\nsimilar items',
    description: 'Stands beside the button "Set alert", on two lines',
  },
  alertActive: {
    id: 'search.itemDetailSimilarItemsAlert.titleActive',
    defaultMessage: "You'll be notified\nabout similar items",
    description: 'Stands beside the button "Remove alert", on two lines',
  },
  setAlert: {
    id: 'search.itemDetailSimilarItemsAlert.buttonSet',
    defaultMessage: 'Set alert',
    description: 'Asks for notifications about items like this one',
  },
  removeAlert: {
    id: 'search.itemDetailSimilarItemsAlert.buttonRemove',
    defaultMessage: 'Remove alert',
    description: 'Ends the notifications about items like this one',
  },
});
