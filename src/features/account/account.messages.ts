import { defineMessages } from 'react-intl';

export const accountMessages = defineMessages({
  title: {
    id: 'account.AccountScreen.title',
    defaultMessage: 'Account',
    description: 'Heading of the account page',
  },
  profileLocation: {
    id: 'settings-screen.profileLocation',
    defaultMessage: 'Profile location',
    description: 'Names the place that the public profile shows',
  },
  savedItems: {
    id: 'account.savedItems',
    defaultMessage: 'Saved items',
    description: 'Leads from the account to the lists of saved items',
  },
  searchAlerts: {
    id: 'account.searchAlerts',
    defaultMessage: 'Search alerts',
    description: 'Leads from the account to the searches that notifications tell of',
  },
  logOut: {
    id: 'account.AccountScreen.logOut',
    defaultMessage: 'Log out',
    description: 'Button of the account page',
  },
});
