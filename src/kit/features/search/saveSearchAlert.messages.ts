import { defineMessages } from 'react-intl';

export const saveSearchAlertMessages = defineMessages({
  save: {
    id: 'search.SaveSearchAlertBar.saveThisSearch',
    defaultMessage: 'Save this search',
    description: 'Beside the switch that sets an alert for a search',
  },
  isSet: {
    id: 'search.SaveSearchAlertBar.searchAlertSet',
    defaultMessage: 'Search alert set!',
    description: 'Beside the switch, while the search has an alert',
  },
});
