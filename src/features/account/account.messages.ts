import { defineMessages } from 'react-intl';

export const accountMessages = defineMessages({
  title: {
    id: 'account.AccountScreen.title',
    defaultMessage: 'Account',
    description: 'Heading of the account page',
  },
  logIn: {
    id: 'account.AccountScreen.logIn',
    defaultMessage: 'Log in',
    description: 'Button of the account page for people who are signed out',
  },
  logOut: {
    id: 'account.AccountScreen.logOut',
    defaultMessage: 'Log out',
    description: 'Button of the account page for people who are signed in',
  },
});
