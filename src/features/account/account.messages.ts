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
  logOut: {
    id: 'account.AccountScreen.logOut',
    defaultMessage: 'Log out',
    description: 'Button of the account page',
  },
});
