import { defineMessages } from 'react-intl';

export const alertMessages = defineMessages({
  button: {
    id: 'search.searchAlertFAB.buttonTitle',
    defaultMessage: 'Set search alert',
    description: 'Asks for notifications about a search, over its results',
  },
  highlight: {
    id: 'search.searchAlertFAB.featureHighlightInfoBox',
    defaultMessage: 'Get notified when new\nlistings are posted',
    description: 'Points out the button "Set search alert", on two lines',
  },
  toggle: {
    id: 'search.searchAlertButton.label',
    defaultMessage: 'Search alert',
    description: 'Screen reader name of the bell in the search field, which is on or off',
  },
});
